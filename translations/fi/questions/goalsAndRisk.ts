/** Experience, goals and the tolerance of losses. */
export const goalsAndRisk = {
  investmentExperience: {
    title: 'Miten kuvailisit kokemustasi sijoittajana?',
    'very-experienced': 'Olen erittäin kokenut sijoittaja ja tiedän mitä teen',
    experienced: 'Olen sijoittanut monenlaisiin sijoitusinstrumentteihin jo pitkään',
    'some-experience': 'Minulla on sijoituksia jo ennestään',
    'first-timer': 'Olen aloittelija',
  },
  discretionaryAssetManagementFamiliarity: {
    question: 'Onko täyden valtakirjan omaisuudenhoito sinulle entuudestaan tuttua?',
    'has-invested': 'Kyllä, olen sijoittanut',
    knows: 'Tiedän mistä on kyse',
    'does-not-know': 'Ei ole',
  },
  investmentGoal: {
    question: 'Mikä vaihtoehdoista kuvaa parhaiten sijoitustavoitettasi?',
    'question-info':
      'Riski ja tuotto kulkevat käsi kädessä. Mitä korkeampi tuotto-odotus on, sitä suurempi on riski ja sitä enemmän sijoitusten arvo vaihtelee.\n\nKysymys koskee niiden varojen sijoitustavoitetta, joita hoidetaan palvelussamme.',
    'maximum-gains': 'Haluan mahdollisimman korkeaa tuottoa isolla riskillä',
    'gains-with-risk': 'Haluan hyvää tuottoa, hyväksyn merkittävän riskin',
    'stable-returns': 'Haluan vakaata tuottoa kohtuullisella riskillä',
    'safeguard-from-loss': 'Haluan turvata varani arvon laskulta',
  },
  investmentHorizon: {
    question: 'Miten pitkään olet suunnitellut pitäväsi varat sijoitettuna?',
    'question-info':
      'Sijoitushorisontilla on merkittävä vaikutus suositeltuun riskitasoon: Mitä pidempi sijoitushorisonttisi on, sitä enemmän riskiä sinun kannattaa lähtökohtaisesti ottaa.',
    'portfolio-growth':
      'Tarkoitukseni on kasvattaa salkun kokoa säännöllisesti – sijoitustoimintani on hyvin pitkäjänteistä',
    'nothing-specific':
      'Minulla ei ole näköpiirissä mitään erityistä käyttötarkoitusta sijoitusvaroilleni – voin sijoittaa pitkäänkin',
    trial: 'Olen ajatellut sijoittaa kokeilumielessä jonkin aikaa',
    'sell-soon-to-buy-something': 'Voin joutua myymään omistukseni pian tärkeän hankinnan rahoittamiseksi',
  },
  lossTolerance: {
    question: 'Miten uskot sietäväsi kurssilaskuja tai negatiivista uutisointia?',
    understand: 'Ymmärrän hyvin, että asia kuuluu sijoittamiseen enkä hermostu ollenkaan',
    'no-worry': 'En olisi juurikaan huolissani',
    nervous: 'Asiat saattavat hermostuttaa',
    'loss-of-sleep': 'Menetän yöuneni',
  },
  lossToleranceBehaviour: {
    question: 'Miten uskot reagoivasi jos {{value}} euron sijoitussalkkusi arvo tippuu {{drop}} euroon?',
    'invest-more': 'Sijoittaisin lisää',
    hold: 'En tekisi muutoksia sijoituksiini',
    'sell-some': 'Myisin osan sijoituksistani',
    'sell-all': 'Myisin kaikki sijoitukseni',
    'no-idea': 'En tietäisi mitä tehdä',
  },
  'loss-tolerance-behaviour-question':
    'Miten uskot reagoivasi jos 10 000 euron sijoitussalkkusi arvo tippuu 8 000 euroon?',
  shareTo: {
    question:
      'Kuinka suuren osan sijoitusvarallisuudestasi suunnittelet siirtäväsi tai olet jo siirtänyt meille?',
    majority: 'Suurimman osan',
    'less-than-half': 'Alle puolet',
    'minor-part': 'Vähäisen osan',
  },
  illiquidAssetsAllowed: {
    question: 'Voidaanko salkkuusi valita myös sijoituskohteita, jotka eivät ole välittömästi myytävissä?',
    'all-allowed': 'Palveluun siirtämäni varat voidaan sijoittaa em. kohteisiin vaikka kokonaan',
    'some-allowed': 'Osa siirtämistäni varoista voi olla sidottuna pidempään',
    none: 'Kaikkien sijoitusteni tulee olla muutettavissa rahaksi viivytyksettä',
  },
};
