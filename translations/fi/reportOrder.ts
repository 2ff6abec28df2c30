/**
 * Finnish texts for ordering reports by email, from recipients and schedule to terms, report
 * choice and deletion. Report types nest a title and a description under one key; periods and
 * frequencies are flat strings. Periods differ in kind: previousMonth is a calendar month, but
 * previousYear reads as the last 12 months, and previousThreeMonths is separate from
 * previousCalendarQuarter. firstAndsecondDay and nthDay hold the same text because Finnish writes
 * ordinals with a full stop whatever the number, so day 2 gives "2. päivä" and day 8 "8. päivä".
 * The 7-day delay and the advice to order from the 8th are fixed in the sentences.
 */
export const reportOrder = {
  'send-information': 'Lähetystiedot',
  'by-portfolio': 'Erittely salkuittain',
  recipients: 'Vastaanottajat',
  'send-reports-recipients':
    'Lähetä raportteja haluamillesi henkilöille lisäämällä vastaanottajien sähköpostiosoitteet.',
  'recipient-email': 'Vastaanottajan sähköposti',
  'add-recipient': 'Lisää vastaanottaja',
  'send-frequence': 'Lähetystiheys',
  'how-often-reports-send': 'Kuinka usein raportit lähetetään?',
  weekday: 'Viikonpäivä',
  'send-day': 'Lähetyspäivä',
  'add-delay': 'Lähetä raportit kun hinnat on vahvistettu',
  'send-delay-text':
    'Raportit lähetetään 7 päivän viiveellä, jotta rahastojen hinnat ja niihin liittyvät avoimet tapahtumat ehditään vahvistaa ensin. Valinnasta on hyötyä, jos salkussasi on sijoitus- tai pääomarahastoja.',
  'accompany-message': 'Saateviesti',
  'accompany-message-text':
    'Voit halutessasi kirjoittaa lyhyen saateviestin, jotta vastaanottaja tietää miksi hän on saanut raportit.',
  'terms-title': 'Raporttitilauksen palveluehdot',
  'terms-accept':
    'Hyväksyn, ettei palveluntarjoaja pysty takamaan avoimessa tietoverkossa kulkevan sähköpostiliikenteen tietoturvallisuutta tai toimintavarmuutta.',
  'inform-email-change':
    'Sitoudun ilmoittamaan palveluntarjoajalle viipymättä, mikäli jokin raporttitilauksen sähköpostiosoitteista muuttuu tai poistuu käytöstä.',
  'choose-order-reports': 'Valitse tilattavat raportit',
  'choose-order-reports-text': 'Valitse yksi raporttipaketeista tai valitse haluamasi raportit yksitellen.',
  'wealth-report-label': 'Varallisuuden kehitys -raportit',
  'wealth-report-description':
    'Sisältää raportteja, joilla saat selvän käsityksen varallisuutesi kehityksestä ja nykytilasta.',
  'bookkeeper-report-label': 'Kirjanpitäjän raportit',
  'bookkeeper-report-description':
    'Sisältää kirjanpidon kannalta tärkeitä raportteja, kuten tiliotteen, tapahtumaluettelon ja listauksen omistuksista.',
  'choose-reports': 'Valitse raportit',
  'select-time-interval': 'Valitse aikaväli',
  'breakdown-by-purchase': 'Erittely ostoerittäin',
  'no-orders':
    'Ei vielä raporttitilauksia. Voit tilata monipuolisia raporttipaketteja valitsemiisi sähköpostiosoitteisiin.',
  'confirm-delete': 'Vahvista poisto',
  'confirm-delete-content': 'Poistetaanko raporttitilaus?',
  'report-package': 'Raporttipaketti',
  'profit-summary': {
    title: 'Tuottoraportti',
    description: 'Tietoa varallisuutesi kehityksestä ja omistustesi jakaumasta eri omaisuusluokkien välillä',
  },
  purchaselot: {
    title: 'Salkkuraportti',
    description: 'Listaus omistuksistasi valitsemallesi päivälle',
  },
  transactions: {
    title: 'Tapahtumaraportti',
    description: 'Arvopaperisäilytystilin tapahtumat',
  },
  'open-transactions': {
    title: 'Avoimet tapahtumat -raportti',
    description:
      'Salkkusi keskeneräiset tapahtumat, kuten avoimet kaupat tai rahastomerkinnät, joita ei ole vahvistettu',
  },
  cashAccountStatements: {
    title: 'Tiliote',
    description: 'Salkkukohtainen käteissaldo ja listaus tilitapahtumista',
  },
  profitsOrLosses: {
    title: 'Luovutusvoitot/-tappiot raportti',
    description: 'Listaus toteutuneista luovutusvoitoista ja -tappioista, kuten myynneistä ja erääntymisistä',
  },
  accumulatedProfits: {
    title: 'Kertyneet tuotot -raportti',
    description: 'Maksetut tuottotapahtumat, kuten osingot ja koronmaksut',
  },
  fromPreviousToNext: 'Edellinen viikko',
  previousMonth: 'Edellinen kalenterikuukausi',
  previousThreeMonths: 'Edelliset 3 kuukautta',
  previousCalendarQuarter: 'Edellinen vuosineljännes',
  previousYear: 'Edelliset 12 kuukautta',
  beginningOfTheYear: 'Vuoden alusta',
  beginningOfTheYearToLastMonthEnd: 'Vuoden alusta kalenterikuukauden loppuun',
  beginningOfOwnership: 'Omistuksen alusta',
  weekly: 'Viikoittain',
  monthly: 'Kuukausittain',
  everyThreeMonths: '3 kk välein',
  everySixMonths: '6 kk välein',
  yearlySpecificDay: 'Kerran vuodessa',
  latest: 'Viimeisin tieto',
  lastDayOfMonth: 'Kuun viimeinen päivä',
  firstAndsecondDay: '{{day}}. päivä',
  nthDay: '{{day}}. päivä',
  'choose-self-ordering-reports': 'Valitse itse tilattavat raportit',
  'send-day-info':
    'Raportit suositellaan tilaamaan aikaisintaan kuukauden 8. päivä, jotta kuunvaihteen hinnat ja avoimet tapahtumat ovat vahvistuneet.',
};
