/** How an order changes the risk level of the portfolio. */
export const risklevel = {
  'decreases-significantly': '{{action}} laskee merkittävästi salkkusi riskitasoa ja tuotto-odotusta.',
  'raise-little': '{{action}} nostaa hieman salkkusi riskitasoa ja tuotto-odotusta.',
  'decreases-somewhat': '{{action}} laskee jonkin verran salkkusi riskitasoa ja tuotto-odotusta.',
  'decreases-little': '{{action}} laskee hieman salkkusi riskitasoa ja tuotto-odotusta.',
  'stays-same': 'Salkkusi riskitaso ja tuotto-odotus pysyvät ennallaan.',
  'raise-somewhat': '{{action}} nostaa jonkin verran salkkusi riskitasoa ja tuotto-odotusta.',
  'raise-significantly': '{{action}} nostaa merkittävästi salkkusi riskitasoa ja tuotto-odotusta.',
};

/**
 * Texts that explain why the share of stocks drives risk: the larger that share, the more the
 * return is expected to vary. 'risk-level-effect' ends in a colon, so it has to stand right before
 * the examples it introduces. 'hig-risk-description' is a full sentence and 'high-risk' a short
 * label; they are separate keys and can't stand in for each other.
 */
export const riskInfoModal = {
  'risk-title': 'Osakkeet ja riski',
  'share-description':
    'Osakesijoituksiin liittyy yleensä suurempi riski kuin korkosijoituksiin, ja mitä suurempi osakkeiden osuus salkussa on, sitä enemmän salkun tuoton odotetaan vaihtelevan.',
  'hig-risk-description':
    'Korkeariskisen salkun nousut ja laskut ovat jyrkempiä, mutta pitkällä aikavälillä tuotto-odotus on korkeampi.',
  'risk-level-effect': 'Riskitaso voi vaikuttaa salkun arvon kehitykseen esimerkiksi seuraavasti:',
  'high-risk': 'Korkea riski',
  'low-risk': 'Matala riski',
};

/** The proposed portfolio beside the current one. */
export const comparison = {
  'cost-of-products': 'Tuotteiden kustannukset',
  'company-count': 'Yhtiöiden määrä, joihin sijoitukset hajautettu',
  'co2-value': 'Päästövähennys 20 vuoden aikana',
  'for-you': 'Sinulle räätälöity',
  etf: 'Laajasti hajautettu ETF-salkku',
  balanced: 'Automaattisesti tasapainossa älykkäillä algoritmeilla',
  'invest-responsible': 'Sijoittaa vain vastuullisiin yhtiöihin',
  'environmental-benefit': 'Ympäristöllinen hyöty',
  'social-benefit': 'Yhteiskunnallinen hyöty',
  'risk-level': 'Ominaisuudet riskitasolla {{level}}',
};

/**
 * The header ends in a colon and leads into three suggestions, each phrased as a command to the
 * reader: invest in the funds, look at the Vurovir portfolio, or earn benefits by recommending the
 * service. A new entry should keep that verb form to read on from the header.
 */
export const recommendations = {
  header: 'Suosittelemme sinua tekemään seuraavaksi:',
  investinFunds: 'Sijoita rahastoihimme',
  impakti: 'Tutustu Vurovir-salkkuun',
  earn: 'Ansaitse etuja suosittelemalla palvelua',
};
