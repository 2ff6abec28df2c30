/** Which investment products the customer knows. */
export const productKnowledge = {
  productKnowledge: {
    'title-part1': 'Tuotetuntemus, osa 1',
    'question-info-1':
      'Saamme tarjota sinulle vain sellaisia sijoitustuotteita, jotka tunnet. Täyden valtakirjan omaisuudenhoidossa riittää, että tunnet itse omaisuudenhoitopalvelun. Silloin voimme sijoittaa varasi niihin tuotteisiin, joita pidämme sinulle parhaina.',
    'help-1': 'Valitse mitkä seuraavista tuotteista ovat sinulle ennestään tuttuja?',
    'forced-help': 'Olet tietojemme mukaan sijoittanut allaoleviin tuotteisiin',
    'title-2': 'Tuotetuntemus, osa 2',
    'help-2': 'Valitse vielä tuntemistasi tuotteista ne, joihin olet sijoittanut.',
    'tag-discretionary': 'Täyden valtakirjan omaisuudenhoito',
    'tag-equities': 'Osakesijoitukset',
    'tag-combination-funds': 'Yhdistelmärahastot',
    'tag-fixed-income': 'Korkosijoitukset',
    'tag-money-market': 'Rahamarkkinarahastot',
    'tag-capital-investment': 'Pääomasijoitukset',
    'tag-capital-secured': 'Pääomaturvatut strukturoidut sijoitukset',
    'tag-unsecured': 'Pääomaturvaamattomat strukturoidut sijoitukset',
    'tag-leveraged': 'Vivutetut sijoitukset',
    'tag-complex-debt': 'Monimutkaiset velkainstrumentit',
    'tag-commoditites': 'Hyödykkeet ja hyödykejohdannaiset',
    title: 'Tuotetuntemus',
    'fund-explanation': 'Voidaksesi sijoittaa rahastoihimme, tulee sinun tuntea tärkeimmät omaisuusluokat.',
    'equity-explanation-title': 'Osakesijoitukset',
    'equity-explanation-description':
      'Osake on yhtiön liikkeelle laskema arvopaperi, joka oikeuttaa omistukseen yhtiössä. Osakerahastossa sijoitukset hajautetaan usean eri yhtiön osakkeisiin.',
    'fixed-income-title': 'Korkosijoitukset',
    'fixed-income-description':
      'Korkosijoitukset koostuvat tyypillisesti yhtiöiden tai valtioiden liikkeelle laskemista velkakirjoista. Korkorahastoissa sijoitukset hajautetaan usean eri tahon velkakirjoihin.',
    'combination-fund-title': 'Yhdistelmärahastot',
    'combination-fund-description':
      'Rahasto, joka koostuu useista omaisuusluokista, kuten osake- ja korkosijoituksista.',
    'are-you-knowledged': 'Koetko tuntevasi yllä esitetyt omaisuusluokat?',
  },
  'no-knowledge-question': 'Oletko varma, ettet tunne yhtäkään edellisen sivun tuotteista?',
};
