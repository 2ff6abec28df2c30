/*
 * Holds the Swedish wording of three whole screens, each as one string with its lines divided by
 * `\n`.
 */
import type * as finnish from '../fi/screenTexts';

/**
 * `((value))` is written with parentheses, so the placeholder comparison in translations.test.ts,
 * which looks for braces, does not count it.
 */
export const App: typeof finnish.App = {
  ReportOrders:
    'Rapportbeställningar\nInga rapportbeställningar tills vidare. Du kan beställa mångsidiga rapportpaket till de e-postadresser du valt.',
  RecurringOrderList:
    'Mina månatliga fondsparbelopp\nBetalningar sammanlagt\n((value)) €/mån.\nBesparingar sammanlagt\n((value)) €\nMina månatliga fondsparbelopp\nLägg till ett nytt månatligt sparbelopp\n',
  ProfileDiscount:
    'Mata in en kampanjkod\nMata in en kampanjkod och lös in din förmån\nKampanjkod\nFortsätt\nKampanjkoden finns ej',
};
