/** What the law requires the bank to ask. */
export const regulatoryForm = {
  onboardingRegulatoryForm: {
    title: 'Viranomaisvaatimukset',
    'law-requires-text': 'Laki vaatii, että selvitämme sinulta vielä seuraavat tiedot',
    'is-main-bank-kovra': 'Onko pääasiallinen pankkisuhteesi Kovrassa?',
    'main-bank-info':
      'Pääasiallisella pankkisuhteella tarkoitetaan pankkia, jonka kautta suurin osa rahaliikenteestäsi kulkee. Yleensä se on pankki, johon palkkasi tai etuutesi maksetaan.',
    'account-purpose': 'Peruste asiakkuudelle',
    'source-of-funds': 'Kovra Pankkiin saapuvien/Kovra Pankissa olevien varojen pääasiallinen alkuperä',
    'source-of-funds-description': 'Varojen alkuperä',
    trustee: 'Edunvalvoja',
    'has-trustee': 'Minulla on edunvalvoja',
    'trustee-info':
      'Alaikäisellä on aina edunvalvoja, joka on yleensä hänen huoltajansa. Täysi-ikäiselle voidaan määrätä edunvalvoja, jos hän ei esimerkiksi sairauden vuoksi pysty itse huolehtimaan asioistaan. Edunvalvonta voi rajoittaa sijoitusten hoitamista, joten emme hyväksy asiakkaaksi automaattisesti henkilöä, jolla on edunvalvoja.',
    pep: 'Poliittinen vaikutusvalta',
    'is-pep':
      'Oletko viimeisen vuoden aikana toiminut poliittisesti merkittävissä julkisissa tehtävissä tai oletko tällaisen henkilön perheenjäsen tai läheinen yhtiökumppani?',
    'pep-info-1': 'Perheenjäseniä ovat vanhemmat, puoliso, lapset sekä puolison vanhemmat.',
    'pep-info-2': 'Poliittisesti vaikutusvaltaisen henkilön yhtiökumppaneilla tarkoitetaan:',
    'pep-info-3':
      'jokaista luonnollista henkilöä, jonka tiedetään olevan yhteisön tai oikeudellisen järjestelyn tosiasiallinen edunsaaja yhdessä poliittisesti vaikutusvaltaisen henkilön tai tämän perheenjäsenen kanssa tai jolla tiedetään olevan muu läheinen liikesuhde tällaiseen henkilöön; ja',
    'pep-info-4':
      'jokaista luonnollista henkilöä, joka on yksin sellaisen yhteisön tai oikeudellisen järjestelyn tosiasiallinen edunsaaja, jonka tiedetään perustetun poliittisesti vaikutusvaltaisen henkilön tai tämän perheenjäsenen hyväksi.',
    'pep-connection': 'Yhteyteni poliittisesti vaikutusvaltaiseen henkilöön',
    'pep-country-app': 'Valtio, jossa poliittista vaikutusvaltaa',
    'pep-country-web': 'Valtio, jossa henkilöllä on poliittista vaikutusvaltaa',
    'pep-position': 'Poliittisesti vaikutusvaltainen asema',
    'is-us-taxation': 'Oletko verovelvollinen Yhdysvalloissa?',
    'is-us-taxation-info':
      'Luottolaitoksen on selvitettävä, onko sen asiakas Yhdysvaltain henkilö. Yhdysvaltain henkilöitä ovat Yhdysvalloissa asuvat, Yhdysvaltain kansalaiset ja kaksoiskansalaiset, pysyvän oleskeluluvan tai Green Cardin haltijat sekä Yhdysvalloissa rekisteröidyt yhtiöt.',
    'taxation-countries': 'Verotusmaat',
    'foreign-tax': 'Ulkomaalainen verotusmaa',
    'foreign-tax-tin': 'Ulkomainen verotunniste (TIN)',
    'tax-tin-info':
      'Verotunniste (TIN) on tunnus, jonka valtio antaa verovelvolliselle verotusta varten. Sen avulla viranomaiset tunnistavat verovelvollisen ja kohdistavat tiedot oikealle henkilölle. Joissakin valtioissa ei ole erillistä verotunnistetta, vaan niissä käytetään muuta tunnistetta, kuten henkilötunnusta tai sosiaaliturvatunnusta.',
    'tin-example':
      'Esimerkkejä TIN numeroista: Tanskassa CPR -numero, Ruotsissa Henkilötunnus, Norjassa Kansalaistunnus tai D-numero (väliaikainen tunnus).',
    'add-foreign-tax': 'Lisää ulkomainen verotusmaa',
    'foreign-tax-info': 'Ulkoimainen verotusmaa',
    'foreign-tax-info-text':
      'Verotuksellinen asuinpaikka on yleensä siinä valtiossa, jossa henkilö pääasiallisesti oleskelee ja jossa hänellä on varsinainen asunto ja koti. Suomeen muuttanut henkilö on Suomessa yleisesti verovelvollinen, kun hän oleskelee täällä yli kuusi kuukautta. Ulkomaille muuttanutta Suomen kansalaista pidetään yleensä Suomessa asuvana muuttovuoden ja kolme sitä seuraavaa vuotta. Suomen Verohallinto päättää, onko henkilö Suomessa rajoitetusti verovelvollinen. Muilla valtioilla on omat sääntönsä siitä, ketä ne pitävät verotuksessa asukkainaan, joten tarkista asia tarvittaessa kyseisen valtion veroviranomaiselta.',
    'foreign-activity': 'Toiminta ulkomailla',
    'have-dual-citizenship': 'Minulla on kaksoiskansalaisuus',
    'foreign-activity-info-1': 'Tällä kysymyksellä kartoitetaan voimmeko tarjota tuotteita Sinulle.',
    'foreign-activity-info2':
      'Palvelumme on tarkoitettu henkilöille, joiden kotipaikka on Suomessa. Jos kotipaikkasi on muualla tai oleskelet pitkään ulkomailla, voimme tarjota sinulle palvelua vain rajoitetusti.',
  },
};
