/** By the time of day. */
export const greeting = {
  hi: 'Hei',
  morning: 'Huomenta',
  hello: 'Päivää',
  'hello-moi': 'Moi',
  greeting: 'Tervehdys',
  evening: 'Iltaa',
  'good-evening': 'Hyvää iltaa',
};

/**
 * `{{date}}` is filled in at lookup, so the braces and the name inside must stay exactly as they
 * are; the caller passes `date` already formatted as it should read. `tuotto` is a nested group,
 * which makes its lines one level deeper, as in `tuotto.profit`.
 */
export const lastVisit = {
  lastvisit: 'Viime vierailustasi on {{date}}',
  'portfolio-development': 'Salkkusi kehitys viime kerrasta',
  tuotto: {
    profit: 'TUOTTO',
    watch: 'Katso kuukausittaisen sijoitussumman vaikutus arvioituun tuottoon 20 vuoden kuluttua',
  },
  'impact-link': 'Toteutunut CO₂ päästövähennys',
};

/**
 * No line here has a placeholder, so each can be shown without passing values. The longer texts
 * are single strings without line breaks and wrap to the width they are given.
 */
export const firstInvestment = {
  identification:
    'Tunnistaudu vielä pankkitunnuksilla, niin pääset viimeistelemään salkkusi. Tunnistautuminen ei sido sinua mihinkään.',
  'portfolio-almost-ready': 'Huippua! Salkkusi on melkein valmis',
  'start-investing':
    'Kun aloitat sijoittamisen, palvelumme rakentaa sinulle henkilökohtaisen salkun edullisista indeksirahastoista. Algoritmimme pitävät salkkusi tasapainossa.',
  'know-your-portfolio': 'Tutustu salkkuusi ja aloita sijoittaminen.',
  'make-first-invest': 'Tee ensisijoitus',
  'your-portfolio': 'Salkkusi',
  'investment-counter': 'Sijoituslaskuri',
  'investment-counter-description':
    'Etsitkö vielä sopivaa aloitussummaa? Mietitkö, sopiiko sinulle paremmin kertasijoitus vai kuukausisäästäminen? Laskurin avulla löydät parhaan tavan sijoittaa ja saat tuottoennusteen omalle riskitasollesi.',
  'your-invest': 'Sijoituksesi',
};
