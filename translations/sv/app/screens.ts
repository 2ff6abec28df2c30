/*
 * Swedish texts for comparing portfolios, contracts, registration, the plan and various single
 * screens. Each table is checked against its Finnish counterpart for keys, but line breaks and
 * placeholders inside the strings are outside that check and have to be kept in step by hand.
 */
import type * as finnish from '../../fi/app/screens';

export const compareBox: typeof finnish.compareBox = {
  header: 'Placeringarnas nya fördelning',
  currentportfolio: 'Nuvarande portfölj',
  newportfolio: 'Ny portfölj',
  responsibleshares: 'Ansvarsfulla aktier',
};

/**
 * Keys must equal the Finnish ones letter for letter, including the mix of upper and lower case at
 * their start; renaming one here alone stops the compile.
 */
export const contractLinks: typeof finnish.contractLinks = {
  Impaktipricelink: 'Prislista',
  Impaktiinvestmentinformationlink: 'Meddelande till investerare',
  impaktitermslink: 'Avtalsvillkor',
  checkcontractbuttton: 'Kontrollera avtalet',
  confirmbuttton: 'Bekräfta',
};

/**
 * The password advice exists in two lengths: the short one leaves out the reminder that bank codes
 * also work for logging in. The minimum of 10 characters is written in both, so a new limit has to
 * be changed twice.
 */
export const registration: typeof finnish.registration = {
  onboardingregisterheader: 'Skapa ett användarnamn',
  createusername: 'Vi skapar ett användarnamn som du kan använda för att logga in.',
  createsmartusername:
    'Hitta själv på ett bra lösenord som består av minst 10 tecken. Om du glömmer ditt lösenord kan du alltid logga in med dina bankkoder!',
  acceptterms: 'Jag godkänner \nanvändningsvillkoren för tjänsten',
  'createsmartusername-short': 'Hitta själv på ett bra lösenord som består av minst 10 tecken.',
};

/**
 * Line breaks are part of these texts: emissionReduction with 12 becomes three lines, "12 t",
 * "genomsnittlig CO2" and "utsläppsminskning". In forecast the three placeholders share one name,
 * so position alone tells them apart: first the starting sum, then the monthly sum, then the age,
 * as in 1000, 50 and 65. Rewording the sentence must keep that order, or a sum would read as an
 * age.
 */
export const plan: typeof finnish.plan = {
  impactPortfolio: 'Impact-portfölj\nEn effektiv, utsläppsminskande portfölj\n',
  etfPortfolio: 'ETF-portfölj\nEffektiv och diversifierad portfölj',
  emissionReduction: '{{value}} t\ngenomsnittlig CO2\nutsläppsminskning',
  impactGoals: '{{value}} SDG\nFN:s mål för hållbar\nutveckling',
  etfGoals: '{{value}}\nFN:s mål för hållbar \nutveckling',
  comparison: 'Jämförelse av portföljerna',
  impact: 'IMPACT',
  moreQuestions: 'Behöver du ännu få svar på någon fråga?',
  forecast:
    'Med en första placering på {{value}} euro och med regelbundna placeringar på {{value}} euro i månaden kan du till exempel vid en ålder på {{value}} år ha ett sparbelopp på',
  co2PerYear: 'CO₂-utsläppsminskning per år',
};

/**
 * Some entries hold several lines of a screen in one string. Split at its line breaks, paymentSum
 * gives six pieces, the fourth of them empty because of the double break, and contracts gives five
 * with the second empty. Dropping a blank line therefore shifts the position of the lines after
 * it. The drop in fallingPortfolio, from 5 000 to 4 000 euros, is a fall of 20 per cent; changing
 * one sum alters the size of the loss the customer is asked about.
 */
export const screens: typeof finnish.screens = {
  paymentsInFinland:
    'Har du för tillfället eller kommer du inom den närmaste framtiden att ha regelbundna månatliga transaktioner i Kovra?',
  paymentsAbroad:
    'Med regelbundna utlandsbetalningar avses alla betalningar utanför Finland med undantag av kortbetalningar.',
  capitalIncomeExamples: 'Exempelvis utdelningar, hyresinkomster mm.',
  fallingPortfolio:
    'Hur tror du att du skulle reagera om värdet på din placeringsportfölj sjönk från 5 000 euro till 4 000 euro?',
  riskSeeking:
    'Dina svar ger vid handen att du vill ta risker, och du kan finjustera din risknivå inom ramen för den variationsintervall som vi skräddarsytt för dig.',
  lawRequires: 'Enligt lag måste vi ännu be att få följande uppgifter:',
  contactCustomerService: 'Kontakta vår kundservice, som betjänar vardagar kl. 8–18.',
  firstPlacement: 'Första placering',
  choosePaymentMethod: 'Välj hur du vill betala din placering.',
  bank: 'Kovra Bank Abp',
  copyBarcode: 'Kopiera en virtuell streckkod',
  newPassword: 'Nytt lösenord',
  passwordChanged: 'Lösenordet har bytts!',
  reportArchive: 'Rapportarkiv\nMånadsrapporter\nEgna tillgångar\nVälj månad\nMånadsrapport',
  contracts:
    'Avtal\n\nKapitalförvaltningsavtal för digitala kunder\nGrunduppgifter, digital kund\nDigitalt konsultativt kapitalförvaltningsavtal',
  paymentSum: 'Engångsplacering\nBelopp som ska placeras\nSumma\n\nGå tillbaka\nFortsätt',
};
