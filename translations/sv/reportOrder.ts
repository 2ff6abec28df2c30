/*
 * Gives the Swedish wording for ordering reports by e-mail: recipients, sending times, terms, the
 * choice of reports and the cancelling of an order. Most texts lie directly under their key, while
 * each single report is an object with a `title` and a `description`. Further down come the
 * periods a report can cover, then how often and on which day it is sent. Keys mix hyphens and
 * camel case and must be used exactly as written, since the Finnish type and the test both compare
 * them. The test expects 63 texts here, counting the title and the description of a report
 * separately.
 */
import type * as finnish from '../fi/reportOrder';

/**
 * Go by the text rather than the key when picking a period: `fromPreviousToNext` says last week,
 * and `previousYear` says the previous 12 months, not the last calendar year. In the same way
 * `previousThreeMonths` differs from `previousCalendarQuarter`: in mid-May the first reaches back
 * to mid-February, the second covers January to March. Days of the month need two forms because
 * Swedish ordinals have two endings: `firstAndsecondDay` gives "2:a dagen" and `nthDay` gives "5:e
 * dagen". The code that fills in `{{day}}` must choose between them. The 7 days in
 * `send-delay-text` are fixed prose, so that text does not follow a change of the real delay.
 */
export const reportOrder: typeof finnish.reportOrder = {
  'send-information': 'Sändningsuppgifter',
  'by-portfolio': 'Specifikation per portfölj',
  recipients: 'Mottagare',
  'send-reports-recipients':
    'Skicka rapporter till önskade personer genom att lägga till mottagarnas e-postadresser.',
  'recipient-email': 'Mottagarens e-postadress',
  'add-recipient': 'Lägg till en mottagare',
  'send-frequence': 'Sändintervall',
  'how-often-reports-send': 'Hur ofta skickas rapporter?',
  weekday: 'Veckodag',
  'send-day': 'Dag då rapporten skickas',
  'add-delay': 'Skicka rapporterna när priserna har fastställts',
  'send-delay-text':
    'Rapporterna skickas med 7 dagars fördröjning så att fondpriserna och de öppna transaktioner som hänför sig till dem först hinner bekräftas. Alternativet är till nytta om din portfölj innehåller placerings- eller kapitalfonder.',
  'accompany-message': 'Följebrev',
  'accompany-message-text':
    'Om du vill kan du skriva ett kort meddelande så att mottagaren vet varför han eller hon har fått rapporterna.',
  'terms-title': 'Servicevillkor för rapportbeställning',
  'terms-accept':
    'Jag godkänner att tjänsteleverantören inte kan garantera vare sig informationssäkerheten eller leveranssäkerheten i fråga om e-postmeddelanden som skickas via det öppna datanätet.',
  'inform-email-change':
    'Jag förbinder mig att utan dröjsmål meddela tjänsteleverantören om någon av de e-postadresser som uppgetts i rapportbeställningen ändras eller tas ur bruk.',
  'choose-order-reports': 'Välj de rapporter du vill beställa',
  'choose-order-reports-text': 'Välj ett av rapportpaketen eller de enskilda rapporter du vill ha.',
  'wealth-report-label': 'Rapporter om tillgångarnas utveckling',
  'wealth-report-description':
    'Dessa rapporter ger dig en klar uppfattning om hur dina tillgångar utvecklats och om nuläget.',
  'bookkeeper-report-label': 'Rapporter för bokföraren',
  'bookkeeper-report-description':
    'Innehåller rapporter som är viktiga med tanke på bokföringen, såsom kontoutdrag, en förteckning över transaktioner och en förteckning över innehav.',
  'choose-reports': 'Välj rapporter',
  'select-time-interval': 'Välj tidsintervall',
  'breakdown-by-purchase': 'Specifikation per köpparti',
  'no-orders':
    'Inga rapportbeställningar tills vidare. Du kan beställa mångsidiga rapportpaket till de e-postadresser du valt.',
  'confirm-delete': 'Bekräfta avbeställning',
  'confirm-delete-content': 'Vill du avbryta din rapportbeställning?',
  'report-package': 'Rapportpaket',
  'profit-summary': {
    title: 'Avkastningsrapport',
    description: 'Information om utvecklingen av innehaven och dess fördelningen mellan olika tillgångsslag',
  },
  purchaselot: {
    title: 'Portföljrapport',
    description: 'En lista över dina innehav på valbar dag',
  },
  transactions: {
    title: 'Transaktionsrapport',
    description: 'Transaktionerna på värdepappersdepå',
  },
  'open-transactions': {
    title: 'Öppna händelser -rapport',
    description:
      'Oavslutade transaktioner i din portfölj, till exempel öppna affärer eller fondteckningar som inte har bekräftats',
  },
  cashAccountStatements: {
    title: 'Kontoutdrag',
    description: 'Portföljspecifikt kontant saldo och listning av kontotransaktioner',
  },
  profitsOrLosses: {
    title: 'Överlåtelsevinst/-förlust rapport',
    description: 'En lista över realiserade överlåtelsevinster och -förluster, från t.ex. försäljningar',
  },
  accumulatedProfits: {
    title: 'Ackumulerad avkastning -rapport',
    description: 'Utbetald avkastning, såsom utdelningar och räntebetalningar',
  },
  fromPreviousToNext: 'Förra veckan',
  previousMonth: 'Förra kalendermånaden',
  previousThreeMonths: 'Föregående 3 månader',
  previousCalendarQuarter: 'Förra kvartalet',
  previousYear: 'Föregående 12 månader',
  beginningOfTheYear: 'Från början av året',
  beginningOfTheYearToLastMonthEnd: 'Från början av året till slutet av kalendermånaden',
  beginningOfOwnership: 'Från början av innehavet',
  weekly: 'Varje vecka',
  monthly: 'Varje månad',
  everyThreeMonths: 'Var 3:e månad',
  everySixMonths: 'Var 6:e månad',
  yearlySpecificDay: 'En gång om året',
  latest: 'Senaste data',
  lastDayOfMonth: 'Månadens sista dag',
  firstAndsecondDay: '{{day}}:a dagen',
  nthDay: '{{day}}:e dagen',
  'choose-self-ordering-reports': 'Välj själv de rapporter du vill beställa',
  'send-day-info':
    'Vi rekommenderar att rapporterna beställs tidigast för månadens 8:nde dag, så att månadskiftets priser och de öppna transaktionerna har bekräftats',
};
