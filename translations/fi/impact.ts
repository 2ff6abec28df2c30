/**
 * Supplies the Finnish texts about what a customer's impact investments achieve, and about
 * switching to or from that portfolio. Several entries are fragments to be joined: the {{value}}
 * closing `info` fits either 'info-is-discretionary' ("during the next 20 years") or
 * 'info-not-discretionary' ("over the whole investment period"), so those two must stay lower case
 * and without a full stop. The '-example' texts likewise lack the number that goes before them.
 * The meaning of {{value}} changes by entry; in 'un-goal-number' it is a goal's number, so 7 gives
 * "nro. 7". Apart from the nested `projectState`, the values are plain strings, with \n\n parting
 * paragraphs.
 */
export const impact = {
  info: 'Yllä oleva luku esittää kuinka monta hiilidioksiditonnia sijoituksesi ovat tähän mennessä vähentäneet. Sulkeissa oleva luku on arvio, kuinka monta hiilidioksitonnia sijoituksesi tulevat vähentämään {{value}}.',
  'info-is-discretionary': 'seuraavan 20 vuoden aikana',
  'info-not-discretionary': 'koko sijoitusaikana',
  'reduced-carbon': 'Hiilijalanjälkiä vähennetty',
  'social-effect': 'Sosiaalinen vaikutus',
  value: 'Arvo',
  'impact-as-numbers': 'Impaktisi lukuina',
  'emission-reduction-after-20':
    'Miltä sinun päästövähennys 20 vuoden päästä näyttää, kun se on muunnettu erilaisiksi tilastoiksi',
  'emission-reduction-during':
    'Mikä on arvioitu päästövähennykseni sijoituskauden aikana muunnettuna erilaiseksi tilastoiksi',
  'estimate-reduction-20': 'Arvioitu päästövähennys 20 vuoden päästä:',
  'estimate-reduction-during': 'Arvioitu päästövähennys sijoituskauden aikana:',
  'carbon-footprint': 'Hiilijalanjälki',
  'finnish-yearly-carbon': 'suomalaisen vuotuista hiilijalanjälkeä',
  travel: 'Matkustaminen',
  'flight-example': 'edestakaista lentoa Suomesta Aasiaan',
  food: 'Ruoka',
  'food-example': 'banaanin elinkaarta puusta suuhun',
  car: 'Liikkuminen',
  'car-example': 'kilometriä henkilöautolla',
  energy: 'Energia',
  'energy-example': 'saunailtaa sähkölämmitteisellä saunalla',
  'boat-example': 'edestakaista matkaa ruotsinlaivalla',
  'how-to-improve-impact': 'Laske, kuinka voit kasvattaa salkkusi impaktia lisäsijoituksella.',
  'open-calculator': 'Avaa laskuri',
  'new-car-example': 'ajettuna uudehkolla autolla',
  'social-responsibility': 'Sosiaalinen vastuu',
  'social-example': 'kestävän kehityksen tavoitetta',
  'did-you-know':
    'Elintavat vaikuttavat paljon siihen, kuinka suuri hiilijalanjälki ihmisellä on. Suomessa asuvan keskimääräinen hiilijalanjälki on 10 300 kg CO₂ vuodessa.',
  'impact-investments': 'Vurovir-sijoitukset',
  'why-impact-modal':
    'Vurovir-sijoituksilla on myönteinen vaikutus ympäristöön ja yhteiskuntaan. Tälle sivulle on koottu sinun sijoitustesi vaikutukset.',
  'invest-impact': 'Sijoita impaktiin',
  'change-portfolio-type': 'Vaihda salkkutyyppiä',
  'account-manager-info': 'Kiinnostuitko? Pankkiirisi kertoo mielellään lisää uudesta rahastosta.',
  'customer-impact': 'Vurovir-sijoituksesi',
  'icon-row-social-title2': 'YK:n kestävän kehityksen hanketta',
  'impact-as-numbers-title': 'Vurovir salkku lukuina',
  'impact-as-numbers-difference': 'Miten Vurovir-salkku eroaa nykyisestä salkustani?',
  'impact-as-numbers-description':
    'Vurovir-salkku koostuu Vurovir-rahastosta ja kustannustehokkaista indeksirahastoista. Vurovir-rahasto sijoittaa hankkeisiin, jotka hyödyttävät ympäristöä ja yhteiskuntaa. Indeksirahastojen on täytettävä tiukat vastuullisuuskriteerit.',
  'benefit-economic': 'Taloudellinen hyöty',
  'benefit-economic-content':
    'Vurovir-salkku on laajasti hajautettu ja tasapainoitettu automaattisilla ja älykkäillä algoritmeilla. Et luovu hyvästä tuotosta.',
  'benefit-responsible': 'Vastuullinen valinta',
  'benefit-responsible-content':
    'Tutkimuksien mukaan vastuullisten yritysten tuotto on pitkällä aikajänteellä ollut tavallisia sijoituksia parempi.',
  'benefit-social-content':
    'Sijoitukset edistävät aktiivisesti ratkaisuja maailmamme keskeisimpiin ongelmiin, kuten ilmastonmuutokseen tai eriarvoisuuteen liittyen.',
  'impact-not-accepted': 'Et voi valita Vurovir-salkkua hyväksymättä varojen sitomista pidemmäksi aikaa.',
  'form-summary': 'Yhteenveto',
  'form-has-impact': 'Huomioithan, että Vurovir-rahasto on lunastettavissa neljä kertaa vuodessa.',
  'form-has-impact-accept':
    'Hyväksyn, että osa palveluun siirtämistäni varoista voi olla sidottuna pidempään.',
  'form-redemption': 'Lunastusehdot',
  'compensation-co2': 'suomalaisen vuotuisesta hiilijalanjäljestä',
  'change-to-reduce-co2': 'Vaihtamalla impaktiin voit vähentää hiilidioksipäästöjä vuodessa arviolta',
  corresponds: 'mikä vastaa esim.',
  'disable-content-text1':
    'Kun vaihdat Vurovir-salkusta tavalliseen ETF-salkkuun, myymme nykyiset omistuksesi ja ostamme tilalle saman riskitason ETF-rahastoja. Vaihdosta voi syntyä verotuksessa huomioitavaa voittoa tai tappiota.',
  'disable-content-text2':
    'ETF-kaupat tehdään heti. Vurovir-rahasto on lunastettavissa neljä kertaa vuodessa, joten siltä osin vaihto toteutetaan seuraavana lunastuspäivänä.',
  'previous-impacts': 'Menneet impakti-hankkeet',
  state: 'Vaihe',
  electricity: 'Tuotettu sähkö',
  co2: 'Vähentänyt CO₂-päästöjä',
  'estimate-emission-reduction': 'Sijoituskauden arvioitu päästövähennys',
  'estimate-electricity-production': 'Sijoituskauden arvioitu sähköntuotto',
  'investmentplan-text1':
    'Suurin osa varoistasi sijoitetaan kustannustehokkaisiin indeksirahastoihin, jotka sijoittavat vain vastuullisiin yrityksiin.',
  'investmentplan-text2':
    'Riskitasoosi sopiva osuus ohjataan Vurovir-sijoituksiin, joilla ratkotaan YK:n tunnistamia keskeisimpiä ongelmia.',
  'investment-proposal': 'Varasi pyritään jatkossa sijoittamaan seuraavan jakauman mukaisesti.',
  'default-impact-text':
    'Uusiutuvan energian rahastot sijoittavat hankkeisiin, joissa sähköä tuotetaan tuulella ja auringolla.\n\nVuoden 2018 loppuun mennessä rahastojen hankkeet olivat tuottaneet puhdasta sähköä ja vähentäneet hiilidioksidipäästöjä.\n\nTule mukaan: voit aloittaa 350 eurolla.',
  'we-recommend': 'Suosittelemme',
  'toggle-done-impact-off': 'Myymme impakti-salkkusi sijoitukset ja sijoitamme varasi ETF-salkkuun',
  'toggle-done-impact-on': 'Myymme ETF-salkkusi sijoitukset ja sijoitamme varasi impakti-salkkuun',
  'toggle-done-title': 'Salkkusi päivitetty!',
  verification: 'Muutoksen vahvistus',
  'verification-description':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Vahvista muutos syöttämällä koodi.',
  'un-goals': 'YK:n kestävän kehityksen tavoitteet',
  'un-description':
    'YK:lla on 17 kestävän kehityksen tavoitetta, joilla pyritään muun muassa poistamaan köyhyys ja hillitsemään ilmastonmuutosta. Alla olevassa luettelossa ovat Vurovir-sijoitukset ja tavoitteet, joita ne edistävät.',
  'social-responsible-description':
    'Vurovir–sijoituksillasi olet mukana hankkeissa, jotka vaikuttavat seuraaviin kestävän kehityksen tavoitteisiin:',
  'un-goal-number': 'YK:n kestävän kehityksen tavoite nro. {{value}}',
  projectState: {
    funding: 'Varainkeruu',
    building: 'Rakenteilla',
    producing: 'Tuotanto',
    sold: 'Myyty',
  },
};
