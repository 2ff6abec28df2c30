/** What the questionnaire explains when an answer calls for it. */
export const notices = {
  'daily-importance-title': 'Emme ole varmoja, sopiiko palvelumme sinulle',
  'daily-importance-text1':
    'Sijoittamiseen liittyy aina riski pääoman menettämisestä. Jos taloudellinen tilanteesi on hyvin tiukka, emme suosittele sijoittamaan arvopapereihin.',
  'daily-importance-text2':
    'Mikäli olet jo nyt asiakkaamme ja tilanteesi on muuttunut, ota yhteyttä pankkiiriisi tai asiakaspalveluumme lähettämällä sähköpostia osoitteeseen',
  'esg-suitability-warning-title': 'Meillä ei ole tarjota sinulle soveltuvia tuotteita',
  'esg-suitability-warning-text1':
    'Vastuullinen sijoittaminen on keskeinen osa Kovran sijoituspäätöksiä, ja vastuullisuus otetaan kaikissa tuotteissamme huomioon eri tasoilla. Mitä tiukemmat kestävyysmieltymyksesi ovat, sitä vähemmän sinulle soveltuvia tuotteita on tarjolla. Valikoimaa rajaavat myös muut vastauksesi. Ne koskevat sijoitustavoitettasi, riskinsietokykyäsi, sijoituskokemustasi, taloudellista tilannettasi ja sijoitushorisonttiasi.',
  'asset-management-info-title': 'Tutustu täyden valtakirjan omaisuudenhoitoon',
  'asset-management-info-text1':
    'Jotta voit sijoittaa kauttamme, on sinun ymmärrettävä täyden valtakirjan omaisuudenhoidon konsepti.',
  'asset-management-info-text2':
    'Täyden valtakirjan omaisuudenhoito tarkoittaa, että hoidamme asiakkaan sopimuksen piiriin kuuluvaa omaisuutta itsenäisesti sovitun allokaation ja riskitason puitteissa.',
  'asset-management-info-text3':
    'Palveluntarjoaja voi sijoittaa asiakkaan varoja ja ryhtyä muihin omaisuudenhoidon toimenpiteisiin asiakkaan puolesta. Palveluntarjoaja pyrkii noudattamaan asiakkaan antamia ohjeita ja pyytää asiakkaalta tarvittaessa tarkempia ohjeita.',
  'asset-management-info-text4':
    'Tarkemmat tiedot asiakkaan ja palveluntarjoajan oikeuksista ja velvollisuuksista täyden valtakirjan omaisuudenhoidossa voit lukea myöhemmin, sopimusta vahvistettaessa.',
  'asset-management-info-text5':
    'Ymmärrätkö nyt pääpiirteittäin missä täyden valtakirjan omaisuudenhoidossa on kyse?',
  'liquidity-info-text1':
    'Vurovir-salkusta osa varoistasi on lunastettavissa vain neljä kertaa vuodessa ja ei ole täten välttämättä muutettavissa rahaksi heti.',
  'liquidity-info': 'Heti lunastettavissa olevat sijoitukset.',
  'liquidity-pie-text': 'Osuus, jonka voi lunastaa 3 kuukauden välein.',
  'liquidity-info-text2':
    'Jos kaikkien varojesi tulee olla muutettavissa rahaksi viivytyksettä, sijoittaminen Vurovir-salkkuun ei ole mahdollista. Tällöin suosittelemme tavallista ja heti lunastettavissa olevaa ETF-salkkuamme.',
  'liquidity-info-text3': 'Hyväksytkö, että osa varoistasi voi olla sidottuna pidempään?',
};
