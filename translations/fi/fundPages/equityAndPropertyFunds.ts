import { fees, returns, summary } from './sharedWords';

/** The fund pages line by line, keyed by ticker. */
export const equityAndPropertyFunds = {
  VRDAC: `${summary}
Arvoyhtiöitä saksankielisestä Euroopasta
Kovra DACH sijoittaa saksankielisen Euroopan arvoyhtiöihin, joiden osakkeen hinta on salkunhoitajiemme näkemyksen mukaan alle yhtiön todellisen arvon.
Riskitaso 4/7

Arvonkehitys
${returns}

Historialliset tuotot

Omaisuuslajit
${fees}
Salkunhoitajat`,
  VRDIVEQ: `${summary}

Tasaista kassavirtaa eurooppalaisista osinkoyhtiöistä
Kovra Dividend sijoittaa eurooppalaisiin osinkoyhtiöihin. T-sarjan osuudenomistajille rahasto maksaa tuotto-osuuden neljä kertaa vuodessa.
Riskitaso 4/7

Arvonkehitys
${returns}
Lue lisää

Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.

Omaisuuslajit
Osakkeet
Palkkiot ja kulut
${fees}
Salkunhoitajat
Sijoita

`,
  VRSMALLCP: `${summary}
Kasvua saksankielisen Euroopan pienyhtiöistä
Kovra Small Cap sijoittaa pieniin yhtiöihin Saksassa, Sveitsissä ja Itävallassa.
Riskitaso 4/7
Arvonkehitys
Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.
5 VUOTTA P.A.
Omaisuuslajit
Osakkeet
Palkkiot ja kulut
${fees}
Salkunhoitajat
`,
  VRPROPFDA: `${summary}
Vuokratuottoa kiinteistöistä
Kovra Property sijoittaa kiinteistöihin ja tavoittelee vuokratuotoista noin 4–6 prosentin vuotuista kassavirtaa.
Riskitaso 6/7
Arvonkehitys
${returns}
Lue lisää
Omaisuuslajit
Palkkiot ja kulut
HALLINNOINTIPALKKIO
TUOTTOPALKKIO
MERKINTÄPALKKIO
*Lue miten lunastuspalkkio määräytyy rahastoesitteestä
Salkunhoitajat`,
};
