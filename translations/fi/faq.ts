/**
 * Holds the Finnish questions and answers by topic; `appFaqAndFunds` joins them into finished
 * texts. Answers end in `-answer` or, beside a `-q`, in `-a`. A key may recur with other wording:
 * `accountprice-answer` is in `investingfaq` and `onboardingfaq`, so name the group too. Line
 * breaks inside backticks are part of the text. Amounts such as the 1000 euro minimum recur and
 * must change together. The yield example adds up: 1 € halves to 0.50, plus 1000 is 1000.50, times
 * 1.1 is 1100.55; less 1001 paid in leaves 99.55, while 0.5 × 1.1 = 0.55 gives −45 %.
 */
export const faq = {
  faq: 'Usein kysyttyä',
  title: 'Etkö löytänyt etsimääsi?',
  'customer-service-helps':
    'Asiakaspalvelumme auttaa sinua mielellään mahdollisissa kysymyksissä. Palvelemme sinua sähköpostitse ja puhelimitse.',
  'customer-service-open-hours': 'Asiakaspalvelumme on avoinna arkisin ja palvelee sinua 8-18',
  'more-questions': 'Jäikö sinua vielä mietityttämään joku asia?',
  'title-invest-start': 'Sijoittamisen aloittaminen',
  'title-contract-reports': 'Sopimukset ja raportointi',
  'call-us': 'Soita meille',
  'mail-us': 'Lähetä meille viesti',
  portfolio: {
    payout: 'Milloin lunastukseni maksetaan?',
    'payout-answer':
      'Kaupankäynti tapahtuu normaalisti kaksi kertaa viikossa, tiistaisin ja perjantaisin. Siirrämme rahat tilillesi mahdollisimman nopeasti kaupankäynnin jälkeen, yleensä 2–3 pankkipäivän kuluessa.',
    assingments: 'Mistä näen toimeksiantoni?',
    'assingments-answer':
      'Etusivulta näet, missä vaiheessa toimeksiantosi ovat. Aiemmat toimeksiannot löydät etusivun luettelosta "Viimeaikaiset tapahtumat".',
    weights: 'Salkkuni painotukset eivät vastaa mallia. Mistä on kyse?',
    'weights-answer':
      'Palvelumme pitää salkkusi painotukset mahdollisimman lähellä tavoitetta. Alle 5000 euron salkuissa painotukset voivat kuitenkin poiketa mallista, koska joidenkin sijoitustuotteiden yksikköhinta on korkea. Kun säästät kuukausittain, ostamme salkkuusi tuotteita, jotka siitä puuttuvat tai joiden paino on liian pieni. Näin salkkusi hajautus paranee jatkuvasti.',
    'value-below': 'Mitä jos salkkuni arvo laskee alle 1000 euron?',
    'value-below-answer':
      'Jos salkkusi arvo laskee alle 1000 euron, jatkamme salkun hoitamista entiseen tapaan emmekä myy sijoituksiasi. Sijoittaminen on pitkäjänteistä toimintaa, ja markkinoiden laskut kuuluvat siihen.',
    updated: 'Kuinka usein salkun arvo päivittyy?',
    'updated-answer': 'Salkun arvo päivittyy kerran vuorokaudessa, tyypillisesti aikaisin aamulla.',
    'fund-subscription-shown': 'Milloin rahastomerkintäni näkyy palvelussa?',
    'fund-subscription-shown-answer':
      'Etusivulta näet, missä vaiheessa merkintäsi on. Merkinnän toteutuspäivä riippuu kunkin rahaston säännöistä. Toteutuneet merkinnät löydät etusivun luettelosta "Viimeaikaiset tapahtumat". Avoimet kuukausisäästötoimeksiannot näet Omat tiedot -sivulta painikkeesta "Kuukausisäästöt".',
    'fund-payout': 'Milloin rahastolunastukseni maksetaan?',
    'fund-payout-answer':
      'Näet kunkin rahaston toteutuspäivän ennen kuin teet lunastuksen. Rahat ovat tililläsi 1–2 pankkipäivän kuluttua toteutuspäivästä. Lunastuspainikkeen löydät valikosta oman nimesi alta.',
  },
  customership: {
    'live-abroad': 'Asun Suomen ulkopuolella - voinko silti sijoittaa kauttanne?',
    'live-abroad-answer':
      'Asiakkaamme on oltava ensisijaisesti verovelvollinen Suomessa, ja hänellä on oltava suomalaiset verkkopankkitunnukset. Valitettavasti emme voi tällä hetkellä palvella asiakkaita, jotka ovat ensisijaisesti verovelvollisia muualla.',
    'for-child': 'Voinko avata palvelun lapsilleni?',
    'for-child-answer':
      'Digitaalinen palvelumme on tällä hetkellä suunnattu vain täysi-ikäisille asiakkaille.',
    'for-company': 'Voinko avata palvelun yritykselleni?',
    'for-company-answer': 'Valitettavasti se ei ole tällä hetkellä mahdollista.',
    'specific-fund-a': `Voit sijoittaa yksittäisiin rahastoihimme, kun sinulla on ETF-salkun lisäksi rahastosalkku:

1) Tule ensin asiakkaaksemme vastaamalla kysymyksiin, joilla kartoitamme tavoitteesi, taloudellisen tilanteesi ja riskinsietokykysi. Saat vastaustesi perusteella ehdotuksen ETF-salkusta, jota hoidamme digitaalisesti täydellä valtakirjalla. Asiakkuutesi alkaa, kun olet vahvistanut sopimuksen.
2) Avaa sitten rahastosalkku Omat tiedot -sivulta. Rahastosalkkuun liittyvät sijoituspäätökset teet itse, joten kysymme ennen avaamista, miten hyvin tunnet eri sijoitustuotteet.
3) Kun teet sijoituksen, valitse salkuksi rahastosalkku. Sen jälkeen voit valita rahaston ja päättää, teetkö kertasijoituksen vai aloitatko kuukausisäästämisen.`,
  },
  investing: {
    'profit-calculation-q': 'Miten palvelussa näytetty tuotto lasketaan?',
    'profit-calculation-a': `Lisäsijoitukset ja osittaiset lunastukset eivät vaikuta prosentuaaliseen tuottoon. Se kertoo, miten sijoituksesi ovat kehittyneet, riippumatta siitä, milloin ja kuinka paljon rahaa olet siirtänyt salkkuusi tai lunastanut siitä.

Esimerkki: Sijoitat 1 euron, ja salkkusi arvo laskee 50 % eli 0,50 euroon. Sijoitat sitten lisää 1 000 €, ja salkkusi arvo nousee 10 %. Salkkusi arvo on nyt 1 100,55 €, ja olet sijoittanut yhteensä 1 001 €. Euromääräinen tuottosi on siis 99,55 €, mutta prosentuaalinen tuottosi on -45 %, koska salkkusi arvo ensin laski 50 % ja nousi sitten 10 %.

Luvut poikkeavat toisistaan, koska euromääräinen tuotto riippuu siitä, kuinka paljon rahaa salkussa on ollut nousujen ja laskujen aikana. Prosentuaalisessa tuotossa jokainen nousu ja lasku vaikuttaa yhtä paljon sijoitetusta summasta riippumatta. Siksi vain prosentuaalisen tuoton avulla voi verrata sijoituksia toisiinsa.`,
    'move-investments-q': 'Voinko siirtää nykyiset sijoitukseni meille realisoimatta niitä ensin?',
    'move-investments-a':
      'Valitettavasti et. Otamme vastaan ainoastaan rahaa, joka sijoitetaan asiakkaan kanssa yhdessä sovittujen periaatteiden mukaisesti.',
    'monthly-saving': 'Voinko säästää kuukausittain?',
    'monthly-saving-answer':
      'Kyllä voit. Kuukausisumma ei sido sinua mihinkään, ja voit muuttaa sitä tai lopettaa säästämisen milloin tahansa. Kuukausisäästäminen on järkevä tapa kartuttaa varallisuutta.',
    'portfolio-size-answer':
      'Rakennamme salkkuja 1000 eurosta alkaen. Alaraja johtuu ETF-rahastojen yksikköhinnoista, sillä pienempää summaa ei voi hajauttaa riittävästi. Lisäsijoituksilla ei ole alarajaa, joten voit kasvattaa salkkuasi haluamillasi summilla.',
  },
  investingfaq: {
    accountprice: 'Maksaako tilin luominen tai sopimuksen tekeminen?',
    'accountprice-answer':
      'Tilin avaaminen ja sopimuksen tekeminen on maksutonta. Myöskään lunastukset ja lisäsijoitukset eivät maksa mitään. Perimme palkkioita vain sijoituksista: hallinnointipalkkion ja sijoitustuotteiden omat palkkiot.',
  },
  onboardingfaq: {
    'accountprice-answer':
      'Tilin avaaminen ja sopimuksen tekeminen on maksutonta. Myöskään lunastukset ja lisäsijoitukset eivät maksa mitään. Perimme palkkioita vain sijoituksista: hallinnointipalkkion ja sijoitustuotteiden omat palkkiot. Tarkemmat tiedot löydät hinnastosivultamme.',
    'opening-account': 'Kuinka kauan tilin avaaminen kestää?',
    'opening-account-answer':
      'Tilin avaaminen kestää yleensä enintään 10 minuuttia. Asiakkuutesi alkaa heti, kun olet vahvistanut sopimuksen. Käymme kauppaa kaksi kertaa viikossa, tiistaisin ja perjantaisin, joten rahasi sijoitetaan seuraavana kaupankäyntipäivänä.',
    'portfolio-size': 'Onko salkun koolla alarajaa?',
    'portfolio-size-answer':
      'Kyllä. Rakennamme salkkuja 1000 eurosta alkaen, koska pienempää summaa ei voi hajauttaa riittävästi ETF-rahastojen yksikköhintojen vuoksi. Lisäsijoituksilla ei ole alarajaa, joten voit kasvattaa salkkuasi haluamillasi summilla.',
    ending: 'Mitä jos haluan lopettaa palvelun käyttämisen?',
    'ending-answer':
      'Voit lunastaa ETF-osuutesi milloin tahansa. Toteutamme toimeksiannot markkinoilla normaalisti tiistaisin ja perjantaisin. Lunastuksesi toteutetaan siis seuraavana kaupankäyntipäivänä.',
    self: 'Miksi en vain tekisi tätä itse?',
    'self-answer':
      'Voit toki koota salkun itsekin, mutta se vaatii paljon aikaa ja paneutumista. Lisäksi kaupankäynti voi tulla kalliiksi, kun ostat ja myyt tuotteita yksitellen ja pidät salkun itse tasapainossa. Meillä maksat palvelusta vain hallinnointipalkkion.\n\nETF-rahastojen valitseminen on vaikeampaa kuin miltä se näyttää. Ennen ostamista on selvitettävä muun muassa rahaston rakenne, koko, likviditeetti, kotipaikka ja verotus. Me teemme tämän työn puolestasi.',
  },
  fundInvesting: {
    'monthly-investing-q': 'Voinko säästää rahastoihin kuukausittain?',
    'monthly-investing-a':
      'Voit säästää kuukausittain 20 eurosta alkaen kaikkiin rahastoihin, joita voi merkitä päivittäin. Aloita valitsemalla "Sijoita" ylävalikosta tai etusivulta ja valitse sitten rahasto. Tämän jälkeen voit valita, teetkö kertasijoituksen vai aloitatko kuukausisäästämisen. Kuukausisäästäminen ei sido sinua mihinkään, ja sijoitus toteutetaan vain, jos tililläsi on säästöpäivänä riittävästi rahaa.',
    'minimum-invest-q': 'Mikä on minimisijoitus rahastoihin?',
    'minimum-invest-a':
      'Sijoitusrahastoihin voi tehdä kertasijoituksia alkaen 50 eurosta tai kuukausisijoituksia alkaen 20 eurosta.',
    'missing-fund-q': 'Miksi haluamani rahasto ei löydy listalta?',
    'missing-fund-a':
      'Voit valita kaikista avoimista rahastoista, jotka sopivat sijoittajaprofiiliasi koskeviin vastauksiisi. Kovra Forest- ja Kovra Infra -rahastoja ei voi merkitä verkossa.',
    'which-funds-q': 'Mihin rahastoihin voin sijoittaa?',
    'which-funds-a':
      'Näet kaikki rahastot, joihin voit sijoittaa, kun valitset ylävalikosta "Sijoita" tai etusivulta "Sijoita rahastoihimme".',
    'specific-fund-q': 'Miten voin sijoittaa yksittäisiin rahastoihin (esim. Kovra Dividend)?',
    'specific-fund-a': `Voit sijoittaa yksittäisiin rahastoihin verkkopalvelussamme seuraavasti:

1) Valitse "Sijoita" ylävalikosta tai etusivulta.
2) Vastaa kysymyksiin, joiden avulla selvitämme, mitkä rahastot sopivat sinulle.
3) Valitse rahasto ja päätä, haluatko tehdä kertasijoituksen vai aloittaa kuukausisäästämisen.`,
  },
  impactfaq: {
    'what-is-impact': 'Mitä on impakti-sijoittaminen?',
    'what-is-impact-answer':
      'Impakti-sijoittamisella tavoitellaan hyvää tuottoa ja edistetään samalla aktiivisesti ratkaisuja esimerkiksi ilmastonmuutokseen, köyhyyteen ja eriarvoisuuteen. Siitä käytetään myös nimeä vaikuttavuussijoittaminen.',
    difference: 'Mitä eroa on impakti-sijoittamisella ja vastuullisella sijoittamisella?',
    'difference-answer':
      'Vastuullisessa sijoittamisessa vältetään yhtiöitä, joiden toiminta aiheuttaa ongelmia, kun taas impakti-sijoittamisessa sijoitetaan yhtiöihin, jotka tarjoavat ongelmiin ratkaisuja. Impakti-sijoittamisella siis tavoitellaan hyvää tuottoa ja edistetään samalla aktiivisesti ratkaisuja esimerkiksi ilmastonmuutokseen, köyhyyteen ja eriarvoisuuteen.',
  },
};
