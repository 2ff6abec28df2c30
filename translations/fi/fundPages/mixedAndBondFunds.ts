import { fees, returns, summary } from './sharedWords';

/** The fund pages line by line, keyed by ticker. */
export const mixedAndBondFunds = {
  VRBALAN: `${summary}
Tasapainoinen ratkaisu yhdessä rahastossa
Kovra Balance on tasapainoinen yhdistelmärahasto, joka sijoittaa muihin rahastoihin ja hajauttaa varat eri omaisuuslajeihin.
Riskitaso 3/7
Arvonkehitys


${returns}
Lue lisää

Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.
5 VUOTTA P.A.
Omaisuuslajit
Korot
Osakkeet
Muut
Palkkiot ja kulut
${fees}
Salkunhoitajat
`,
  VRGROWT: `${summary}
Kasvuhakuinen ratkaisu yhdessä rahastossa
Kovra Growth on kasvuhakuinen yhdistelmärahasto, joka sijoittaa muihin rahastoihin ja painottaa osakkeita.
Riskitaso 3/7
Arvonkehitys
${returns}
Lue lisää
Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.
5 VUOTTA P.A.
Omaisuuslajit
Muut
Korot
Osakkeet

Palkkiot ja kulut
${fees}
Salkunhoitajat
`,
  VRCAUTI: `${summary}
Varovainen ratkaisu yhdessä rahastossa
Kovra Cautious on varovainen yhdistelmärahasto, joka sijoittaa muihin rahastoihin ja painottaa korkosijoituksia.
Riskitaso 3/7
Arvonkehitys
${returns}
Lue lisää

Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.
5 VUOTTA P.A.

Omaisuuslajit
Korot
Osakkeet
Muut
Palkkiot ja kulut
${fees}
Salkunhoitajat`,
  VRKINDRA: `${summary}
Tuottoa sekä hyötyä yhteiskunnalle ja ympäristölle
Kovra Kindra tavoittelee yhteiskunnallista ja ympäristöllistä hyötyä tinkimättä markkinoiden tuotosta.
Riskitaso 3/7
Arvonkehitys
${returns}
Lue lisää
Historialliset tuotot
VUODEN ALUSTA
Omaisuuslajit
Korot
Osakkeet
Muut
Palkkiot ja kulut
HALLINNOINTIPALKKIO
MERKINTÄPALKKIO
LUNASTUSPALKKIO
Salkunhoitajat
`,
  VRBONDH: `${summary}
Korkeampaa tuottoa korkomarkkinoilta
Kovra Bond sijoittaa yhtiöiden huonomman etuoikeuden lainoihin, joiden tuotto-odotus on korkeampi kuin tavallisten yrityslainojen.
Riskitaso 3/7

Arvonkehitys
${returns}
Lue lisää

Historialliset tuotot
VUODEN ALUSTA
3 VUOTTA P.A.
5 VUOTTA P.A.

Omaisuuslajit
Korot

Palkkiot ja kulut
${fees}
Salkunhoitajat
`,
};
