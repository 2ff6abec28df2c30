/*
 * Builds the nested Finnish texts that introduce the impact portfolio, from info boxes to the
 * single holdings of its fund. The imported objects are spread into `impaktifund`, so their keys
 * end up side by side with `header`, `socialimpact` and `socialresponsibility`. A later spread
 * replaces an equal key from an earlier one without any error, so a new key must be unique across
 * the imports and those three names. The values there differ in shape: a development goal is a
 * plain string, while finance, industry and own-loan entries are objects with an `info` text. Many
 * strings put a heading or figure before the first \n and the explanation after it.
 */
import { developmentGoals } from './impactIntro/developmentGoals';
import { energyHoldings } from './impactIntro/energyHoldings';
import { financeHoldings } from './impactIntro/financeHoldings';
import { industryHoldings } from './impactIntro/industryHoldings';
import { ownLoans } from './impactIntro/ownLoans';
import { propertyHoldings } from './impactIntro/propertyHoldings';

/**
 * This paragraph is shared by the four index funds under `responsiblestocks`, so one edit changes
 * all four explanations. Each explanation is the fund's name, a \n and then this text, which gives
 * two lines: the name first, the paragraph second. The name is typed out again in `explanation`
 * instead of being read from `name`, so renaming a fund means editing both. The constant has to
 * stand above `impactIntro`, because the template strings read it while that object is being built
 * at module load, and a const can't be read before its declaration has run.
 */
const indexFunds =
  'Vastuulliset indeksirahastot (ESG ETF) sijoittavat vain yhtiöihin, jotka täyttävät tiukat vastuullisuuskriteerit. Se tarkoittaa, että yhtiöt ottavat toiminnassaan huomioon yhteiskuntaan ja ympäristöön liittyvät kysymykset. Tutkimusten mukaan tällaisten yhtiöiden tuotto on ollut pitkällä aikavälillä muita yhtiöitä parempi.';

/** The introduction to the impact portfolio. */
export const impactIntro = {
  infobox1: {
    header: 'Vurovir',
    'change-to-impakti':
      'Vaihtamalla impaktiin voit vähentää hiilidioksipäästöjä vuodessa arviolta\n{{value}} kg CO₂\nmikä vastaa esim.',
    flights: '{{value}}\nedestakaista lentoa Suomesta Aasiaan',
    finnish: '{{value}} %\nsuomalaisen vuotuisesta hiilijalanjäljestä',
    social: '{{value}}\nSosiaalinen vaikutus',
    'impakti-call-to-action-button': 'Aloita Vurovir-sijoittaminen',
  },
  infobox2: {
    header: 'Vaihtamalla Vurovir salkkuun hyödyt kolmella tavalla',
    economicprofit:
      'Taloudellinen hyöty\nImpakti-salkku on laajasti hajautettu ja tasapainoitettu automaattisilla ja älykkäillä algoritmeilla. Et luovu hyvästä tuotosta.',
    responsiblechoice:
      'Vastuullinen valinta\nTutkimuksien mukaan vastuullisten yritysten tuotto on pitkällä aikajänteellä ollut tavallisia sijoituksia parempi.',
    socialbenefit:
      'Yhteiskunnallinen hyöty\nSijoitukset edistävät aktiivisesti ratkaisuja maailmamme keskeisimpiin ongelmiin, kuten ilmastonmuutokseen tai eriarvoisuuteen liittyen',
  },
  infobox3: {
    preheader: 'Vurovir salkku lukuina',
    header: 'Miten Vurovir-salkku eroaa nykyisestä salkustani?',
    description:
      'Vurovir-salkussa on Vurovir-rahaston lisäksi kustannustehokkaita indeksirahastoja, jotka täyttävät tiukat vastuullisuuskriteerit ja muodostavat salkun rungon. Sijoituksesi tuottavat siten mitattavaa hyötyä ympäristölle ja yhteiskunnalle. Osakkeista salkussasi on vain vastuullisten yhtiöiden osakkeita.',
    compareportfolios: 'Vertaile salkkuja',
    numbers: {
      header: 'Vurovir salkku lukuina',
      price: '{{value}}% Tuotteiden kustannukset yhteensä',
      responsible: 'Vastuullinen\nSijoittaa vaan vastuullisiin yhtiöihin',
      'CO₂': '{{value}} t\nCO₂ päästövähennys 20 vuodessa',
      YK: '{{value}}\nYK:n kestävän kehityksen tavoitetta',
    },
  },
  infobox5: {
    investmentplan: {
      preheader: 'Sijoitussuunnitelma',
      header: 'Tehokas ja selkeä sijoitussuunnitelma',
      text: 'Suurin osa varoistasi sijoitetaan kustannustehokkaisiin indeksirahastoihin, jotka sijoittavat vain vastuullisiin yhtiöihin. Indeksirahastojen avulla sijoituksesi hajautetaan laajasti eri maihin ja toimialoille.\nRiskitasoosi sopiva osuus varoistasi sijoitetaan impakti-sijoituksiin, jotka tarjoavat ratkaisuja YK:n tunnistamiin maailman keskeisimpiin ongelmiin. Niitä ovat esimerkiksi ilmastonmuutos ja eriarvoisuus.',
    },
  },
  responsiblestocks: {
    preheader: 'Vurovir salkun omaisuuslajien jakauma',
    responsiblestocks: 'Vastuulliset osakkeet',
    readmore: 'Siirry lukemaan lisää',
    shareofportfolio: 'Osuus salkusta',
    responsible: 'Vastuullinen',
    USRI: {
      name: 'USA:n vastuulliset yhtiöt (USRI)',
      explanation: `USA:n vastuulliset yhtiöt (USRI)\n${indexFunds}`,
    },
    EUSRI: {
      name: 'Eurooppalaiset vastuulliset yhtiöt (EUSRI)',
      explanation: `Eurooppalaiset vastuulliset yhtiöt (EUSRI)\n${indexFunds}`,
    },
    EMSRI: {
      name: 'Kehittyvien maiden vastuulliset yhtiöt (EMSRI)',
      explanation: `Kehittyvien maiden vastuulliset yhtiöt (EMSRI)\n${indexFunds}`,
    },
    XZMJ: {
      name: 'Japanin vastuulliset yhtiöt (XZMJ)',
      explanation: `Japanin vastuulliset yhtiöt (XZMJ)\n${indexFunds}`,
    },
  },
  impaktifund: {
    header: 'Vurovir-rahasto',
    socialimpact: 'Sosiaalinen impakti',
    socialresponsibility:
      'Sosiaalinen vastuu\nImpakti–sijoituksillasi olet mukana hankkeissa, jotka vaikuttavat seuraaviin kestävän kehityksen tavoitteisiin:',
    ...energyHoldings,
    ...industryHoldings,
    ...propertyHoldings,
    ...financeHoldings,
    ...ownLoans,
    ...developmentGoals,
  },
};
