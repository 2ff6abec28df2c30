/** The investment proposal and the choice of the portfolio type. */
export const proposal = {
  proposal: {
    title: 'Tässä on esimerkkisalkkusi',
    description:
      'Alla on alustava esimerkki sinulle sopivasta salkusta ja sen hajautuksesta. Tutustu salkun tuottoennusteisiin ja etsi itsellesi sopiva sijoitussumma.',
    forecast: 'Tuottoennuste',
    'by-invest': 'Sijoittamalla',
    month: 'kuukaudessa',
    'first-invest': 'alkusijoituksella',
    // Pieces of one sentence. Word order differs, so Swedish joins those that end in "sv" and Finnish this one.
    'invest-part1': 'alkusijoituksella sekä sijoittamalla',
    'invest-part1sv': 'alkusijoituksella',
    'invest-part2sv': 'sekä',
    'tucked-away': 'sinulla voisi esimerkiksi {{age}}-vuotiaana olla säästössä',
    'capital-saved': 'SÄÄSTETTY PÄÄOMA',
    'expected-profit': 'ODOTETTU TUOTTO',
    'total-costs': 'Tuotteiden kustannukset yhteensä',
    'expected-profit-your-risk-level': 'Odotettu tuotto riskitasollasi',
    responsible: 'Vastuullinen',
    'only-responsible-companies': 'Sijoittaa vaan vastuullisiin yhtiöihin',
    co2: 'CO₂ päästövähennys 20 vuodessa',
    'change-portfolio': 'Vaihda salkkua',
    responsibleshares: 'Vastuulliset osakkeet',
    'responsible-rates': 'Vastuulliset korot',
  },
  investmentProposalResult: {
    title: 'Salkkuehdotuksesi on valmis',
    description: 'Loimme sinulle henkilökohtaisen salkkuehdotuksen, joka perustuu antamiisi vastauksiin.',
  },
  portfolios: {
    title: 'Mikä on juuri sinulle paras tapa sijoittaa?',
    description:
      'Meillä on kaksi erilaista salkkua. Molemmat niistä ovat laajasti hajautettuja ETF salkkuja, joiden tuotto-odotus on erinomainen.',
    'impact-description': 'Tehokas ja päästöjä vähentävä salkku',
    'etf-description': 'Tehokas ja hajautettu salkku',
    'average-co': 'keskimääräinen CO₂ päästövähennys ',
    compare: 'Salkkujen tarkempi vertailu',
    un: 'YK:n kestävän kehityksen tavoitetta',
  },
  'how-much-invest-title': 'Kuinka paljon olet ajatellut sijoittaa?',
  'amount-invest-text':
    'Varmin tapa onnistua, on sijoittaa säännöllisesti. Kuinka paljon aiot sijoittaa kuukausittain?',
  investmentProposal: {
    title: 'Tunnistautuminen',
    thanks: 'Kiitos vastauksistasi, olet jo pitkällä ja salkkuehdotuksesi on melkein valmis!',
    'use-actual-tupas': 'Käytä pankin hetua',
    'tupas-text':
      'Tunnistaudu vielä pankkitunnuksilla, niin näet yksityiskohtaisen ehdotuksen ja pääset viimeistelemään salkkusi. Tunnistautuminen ei sido sinua mihinkään.',
  },
  'compensation-info-part1':
    'Hiilidioksidipäästöjen vähennys on laskettu kumulatiivisesti koko sijoitusajalta, kun salkkusi Vurovir-osuus on sijoitettu Vurovir-rahastoon.',
  'compensation-info-part2': 'Suomalaisen keskimääräinen hiilijalanjälki on {{amount}} kg vuodessa (Sitra).',
  'compensation-info-part3':
    'Lennot Helsinki–Bangkok–Helsinki -reitillä tuottavat noin {{amount}} kg hiilidioksidipäästöt matkustajaa kohti (DEFRA).',
  'compensation-estimation':
    'Vurovir-sijoitustesi arvioitu päästövähennys on tulevien {{years}} vuoden aikana',
  corresponds: 'mikä vastaa',
  'environment-effect': 'Ympäristövaikutus',
};
