/** Income, assets and debts. */
export const finances = {
  finance: {
    question: 'Kuinka suuret ovat kuukausittaiset tulosi ja menosi keskimäärin?',
    'net-question': 'Arvioidut ansiotulot/kk verojen jälkeen €/kk',
    'net-question-info': 'Ansiotuloja ovat tyypillisesti palkkatulot, eläketulot ja etuudet.',
    'monthly-income': 'Kuukausitulot',
    'expenses-question': 'Asuminen, ruoka ja muut säännölliset menot.',
    'monthly-expense': 'Kuukausimenot',
    capital: 'Käyttövarat',
  },
  capitalIncome: {
    question: 'Arvioidut pääomatulot/kk verojen jälkeen €/kk',
    helper: 'Esimerkiksi osingot, vuokratulot yms.',
  },
  investmentAssets: {
    question: 'Kuinka paljon sinulla on säästöjä ja sijoituksia?',
    help: 'Esimerkiksi osakkeet, rahastot ja säästöt tilillä.',
  },
  physicalAssets: {
    question: 'Kuinka paljon sinulla on muuta omaisuutta?',
    help: 'Esimerkiksi oma asunto, metsä, sijoitusasunto, oma yhtiö yms.',
  },
  debt: {
    question: 'Onko sinulla lainoja?',
    help: 'Esimerkiksi asuntolaina, sijoituslaina, kulutusluotot, opintolaina yms.',
  },
  dailyImportance: {
    question: 'Kuinka tärkeitä sijoittamasi varat ovat päivittäisten menojesi kattamisessa?',
    help: 'Esimerkiksi asuminen, ruoka yms.',
    unimportant: 'Eivät ollenkaan tärkeitä – Minulla on ylimääräistä sijoitettavaa varallisuutta',
    somewhatImportant:
      'Eivät tärkeitä – Päivittäinen toimeentuloni ei ole riippuvainen sijoittamistani varoista',
    veryImportant:
      'Hyvin tärkeitä – Vähäinenkin pääoman menetys vaikeuttaisi päivittäisten menojeni kattamista',
  },
  financeOptions: {
    'under-25k': 'Alle 25 000 €',
    'between-25k-50k': '25 000 - 50 000 €',
    'between-50k-100k': '50 000 - 100 000 €',
    'between-100k-200k': '100 000 - 200 000 €',
    'between-200k-500k': '200 000 - 500 000 €',
    'between-500k-1M': '500 000 - 1 000 000 €',
    'over-1M': 'Yli 1 000 000 €',
    'over-5M': 'Yli 5 000 000 €',
  },
  debtOptions: {
    none: 'Ei, olen velaton.',
  },
};
