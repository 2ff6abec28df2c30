/** The first steps of the questionnaire. */
export const questionnaireStart = {
  'step-title': 'Vaihe {{step}}',
  step1: {
    title: 'Aloitetaan tutustumalla',
    text: 'Palvelumme valitsee sinulle parhaat osake- ja korkoindeksirahastot eli ETF-rahastot. Jotta voimme koota sinulle sopivan salkun, tarvitsemme tietoa tavoitteistasi ja taustastasi. Asiakkuuden luominen on nopeaa eikä maksa mitään. Teet varsinaisen sijoituspäätöksen vasta, kun siirrät rahaa palveluun.',
  },
  start: {
    title: 'Olet päässyt alkuun, hienoa!',
    description:
      'Seuraavien kysymysten avulla räätälöimme sinulle salkkuehdotuksen. Kysymyksiä on paljon, mutta jokainen vastaus auttaa meitä tuntemaan sinut paremmin. Vastaaminen kestää keskimäärin 5 minuuttia.',
  },
  'age-title': 'Ikä',
  'tell-your-age': 'Aloitetaan helpoimmasta: Kerro ensin, minkä ikäinen olet.',
  'your-age': 'Ikäsi',
  reset: 'Tyhjennä vastaukset',
  'step1-title': 'Alustava sijoitussuunnitelma',
  'money-transaction-title': 'Rahaliikenne Kovrassa',
};
