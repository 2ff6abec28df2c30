/** Sustainability preferences. */
export const sustainability = {
  esgStart: {
    question: 'ESG-kestävyystekijät',
    boxtext1:
      'Kovra noudattaa sijoitustoiminnassaan vastuullisen sijoittamisen periaatteita. Vastuullinen sijoittaminen tarkoittaa, että sijoituspäätöksissä otetaan huomioon ympäristöön, yhteiskuntaan ja hyvään hallintotapaan liittyvät tekijät.',
    boxtext2:
      'Haluatko tämän lisäksi asettaa tarkemmat määrittelyt sille, miten kestävyystekijät huomioidaan osana sijoituksiasi? Huomioithan, että korkeat kestävyysvaatimukset kaventavat sinulle tarjottavien tuotteiden valikoimaa.',
    'pdf-title': 'Voit lukea enemmän ESG-kestävyystekijöistä alla olevasta linkistä',
    yes: 'Haluan. Ymmärrän, että korkeat kestävyysvaatimukset kaventavat minulle tarjottavien sijoitustuotteiden ja -palveluiden valikoimaa.',
    no: 'En halua. Haluan, että koko sijoitustuote- ja palveluvalikoima on käytettävissäni.',
  },
  esgEnvironment: {
    question:
      'Kuinka tärkeää sinulle on, että yli puolet tarjotusta sijoitussuosituksesta koostuu ympäristön kannalta kestävistä sijoituksista (EU-taksonomian mukaisesti)?',
    info: 'Ympäristön kannalta kestävillä sijoituksilla tarkoitetaan sijoituksia, jotka edistävät EU-taksonomian kuutta ympäristötavoitetta: ilmastonmuutoksen hillintää, ilmastonmuutokseen sopeutumista, vesivarojen ja merten luonnonvarojen kestävää käyttöä ja suojelua, siirtymistä kiertotalouteen, ympäristön pilaantumisen ehkäisemistä ja vähentämistä sekä luonnon monimuotoisuuden ja ekosysteemien suojelua ja ennallistamista.',
    notImportant:
      'Ei kovin tärkeää. Suosituksen ei tarvitse välttämättä sisältää EU-taksonomian mukaisia sijoituksia.',
    'some-what-important':
      'Jokseenkin tärkeää. Minulle kuitenkin riittää, että alle puolet suosituksesta koostuu EU-taksonomian mukaisista sijoituksista.',
    important:
      'Tärkeää. Toivon, että yli puolet suosituksesta koostuu EU-taksonomian mukaisista sijoituksista, mutta mukautan kestävyysmieltymyksiäni yli puolesta alle puoleen säilyttääkseni laajemman tuotevalikoiman.',
    'very-important':
      'Erittäin tärkeää. Toivon, että suositus koostuu pääsääntöisesti EU-taksonomian mukaisista sijoituksista.',
  },
  esgSfdr: {
    question:
      'Kuinka tärkeää sinulle on, että yli puolet tarjotusta sijoitussuosituksesta koostuu kestävistä sijoituksista, jotka edistävät ympäristöön tai yhteiskuntaan liittyviä tavoitteita (SFDR:n määritelmän mukaisesti)?',
    info: 'SFDR:llä (Sustainable finance disclosure regulation) tarkoitetaan sijoituksia, jotka edistävät ympäristöön tai yhteiskuntaan liittyviä tavoitteita tiedonantoasetuksen SFDR:n määritelmän mukaisesti',
    'not-important':
      'Ei kovin tärkeää. Suosituksen ei tarvitse välttämättä sisältää SFDR:n mukaisia sijoituksia.',
    'some-what-important':
      'Jokseenkin tärkeää. Minulle kuitenkin riittää, että alle puolet suosituksesta koostuu SFDR:n mukaisista sijoituksista.',
    important:
      'Tärkeää. Toivon, että yli puolet suosituksesta koostuu SFDR:n mukaisista sijoituksista, mutta mukautan kestävyysmieltymyksiäni yli puolesta alle puoleen säilyttääkseni laajemman tuotevalikoiman.',
    'very-important':
      'Erittäin tärkeää. Toivon, että suositus koostuu pääsääntöisesti SFDR:n mukaisista sijoituksista.',
  },
  esgHarmfulEmissionEffects: {
    question:
      'Kuinka tärkeää sinulle on, että tarjotussa sijoitussuosituksessa otetaan huomioon pääasialliset haitalliset kestävyysvaikutukset?',
    info: 'Sijoituksilla voi olla sekä myönteisiä että kielteisiä kestävyysvaikutuksia. Kun pääasialliset haitalliset kestävyysvaikutukset otetaan huomioon, pyritään ymmärtämään, millaisia kielteisiä vaikutuksia sijoituksilla on ympäristöön ja yhteiskuntaan.',
    'not-important':
      'Ei kovin tärkeää. Suosituksen ei tarvitse välttämättä ottaa huomioon pääasiallisia haitallisia kestävyysvaikutuksia.',
    important:
      'Tärkeää. Toivon, että suosituksessa huomioidaan pääasialliset haitalliset kestävyysvaikutukset, mutta olen laajemman tuotevalikoiman säilyttääkseni valmis mukauttamaan kestävyysmieltymyksiäni siten, ettei vaikutuksia tarvitse  huomioida.',
    'very-important':
      'Erittäin tärkeää. Toivon, että suosituksessa  huomioidaan pääasialliset haitalliset kestävyysvaikutukset.',
  },
};
