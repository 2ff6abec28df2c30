/*
 * Supplies the Swedish questions about money moving to and from the customer's accounts: domestic
 * and foreign payments, cash deposits and withdrawals, and what they are for. The amount questions
 * carry only their wording, because the monthly brackets are shared in moneyTransferOptions. The
 * purpose questions instead keep their answers in the same group as the question. Keys must be
 * used exactly as spelled, since they are dictated by the Finnish object and a correction made
 * here alone would not compile.
 */
import type * as finnish from '../../fi/questions/moneyTransfers';

/**
 * Brackets do not overlap from 1 001 upwards: 5 000 € falls in between-1001-5000 and 5 001 € in
 * the next. There are two lowest brackets, between-0-1000 and between-1-1000, which differ in
 * whether zero is included; the second fits beside none, which already covers having no regular
 * payments. Direction is seen from the bank: incoming means money arriving there, outgoing means
 * money leaving it. The foreignMoneyTransfer question-info quotes the label "Annat, vad?", so a
 * change to other must be repeated there. The additional-info-info texts invite free-form
 * explanations that may spare the customer a later enquiry.
 */
export const moneyTransfers: typeof finnish.moneyTransfers = {
  hasMonthlyMoneyTransfer: {
    question:
      'Har du för tillfället eller kommer du inom den närmaste framtiden att ha regelbundna månatliga finansiella transaktioner i Kovra?',
    'question-info':
      'Med finansiella transaktioner avses alla betalningar till och från Kovra, såsom löneinkomst, regelbunden placering, hyresbetalningar, vederlag och andra levnadskostnader.',
  },
  monthlyIncomingoneyWithInFinland: {
    question: 'Inkommande transaktioner inom Finland',
    'question-info':
      'Med inkommande transaktioner avses alla medel som kommer in till Kovra, såsom lön, pension, förmåner och kapitalinkomster. Med inkommande placeringar avses medel som ska placeras i Kovras placerings- och försäkringsprodukter.',
  },
  monthlyOutgoingMoneyWithinFinland: {
    question: 'Utgående transaktioner inom Finland',
    'question-info':
      'Med utgående transaktioner avses alla medel som lämnar Kovra, såsom placeringar som realiseras till konton utanför Kovra, räkningar, hyresbetalningar och andra levnadskostnader. Till de utgående transaktionerna räknas också regelbundna uttag från Kovras placerings- eller försäkringsprodukter.',
  },
  monthlyForeignMoneyTransfers: {
    question:
      'Gör du för tillfället eller kommer du inom den närmaste framtiden att göra regelbundna utlandsbetalningar i Kovra?',
  },
  monthlyIncomingForeignMoneyTransfers: {
    question: 'Inkommande betalningar från andra länder',
  },
  monthlyOutgoingForeignMoneyTransfers: {
    question: 'Utgående betalningar till andra länder',
  },
  monthlyCashTransactions: {
    question: 'Gör du kontanta uttag eller insättningar månatligen?',
  },
  cashDeposits: {
    question: 'Hur stora kontanta belopp sätter du in på dina konton i Kovra månatligen?',
  },
  cashWithdrawals: {
    question: 'Hur stora kontanta belopp tar du ut från dina konton i Kovra månatligen?',
  },
  moneyTransferOptions: {
    none: 'Inga regelbundna betalningar',
    'between-0-1000': '0–1 000 €/mån.',
    'between-1-1000': '1–1 000 €/mån.',
    'between-1001-5000': '1 001–5 000 €/mån.',
    'between-5001-10000': '5 001–10 000 €/mån.',
    'between-10001-50000': '10 001–50 000 €/mån.',
    'between-50001-100000': '50 001–100 000 €/mån.',
    'over-100000': 'Mer än 100 000 €/mån.',
  },
  foreignMoneyTransfer: {
    'which-country-question':
      'Från vilka länder tar du emot eller till vilka länder gör du utlandsbetalningar?',
    'purpose-question': 'För vilket ändamål behöver du utlandsbetalningar eller utlandstransaktioner?',
    'question-info':
      'Välj det alternativ som bäst beskriver ändamålet med dina utlandsbetalningar. Om inget av alternativen passar, välj ”Annat, vad?” och skriv en förklaring.',
    'support-for-relatives': 'Finansiellt stöd från eller till anhöriga utomlands',
    donations: 'Donationer till allmännyttiga organisationer',
    loan: 'Återbetalning eller utbetalning av lån till en part utomlands',
    'salary-payments': 'Löneinkomster från utlandet',
    'investment-abroad': 'Placering utomlands eller utbetalning av placeringsavkastning',
    'transfer-funds': 'Överföring av egna medel från ett finansiellt institut till ett annat',
    other: 'Annat, vad?',
    'additional-info-title': 'Tilläggsförklaring till utlandsbetalningar',
    'additional-info-info':
      'Här kan du berätta mer om dina utlandsbetalningar, till exempel ange mottagarens eller avsändarens uppgifter. Ju noggrannare du beskriver betalningarna, desto bättre förstår vi vad de är till för. När vi får tillräckliga uppgifter redan i det här skedet behöver vi inte kontakta dig för att be om en tilläggsutredning.',
  },
  cashPurpose: {
    question: 'För vilket ändamål använder du kontanter?',
    'gifts-donations': 'Gåvor och donationer',
    transfer: 'Överföringar mellan egna bankkonton',
    salary: 'Kontanta löneutbetalningar',
    'sale-assets': 'Försäljning av egendom',
    'large-acquisitions': 'Större anskaffningar',
    'daily-use-of-money': 'Daglig användning av pengar',
    'additional-info': 'Tilläggsutredning om användning av kontanter',
    'additional-info-info':
      'Här kan du berätta mer om din användning av kontanter, till exempel vad du har köpt med kontanter eller varifrån kontanterna kommer. Ju noggrannare du beskriver användningen av kontanter, desto bättre förstår vi vad de är till för. När vi får tillräckliga uppgifter redan i det här skedet behöver vi inte kontakta dig för att be om en tilläggsutredning.',
  },
};
