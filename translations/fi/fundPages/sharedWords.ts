/** What every fund page says in the same words. */
export const summary = `Tuotto 1 vuosi
Merkittävissä
Heti`;

export const returns = `Euromääräinen tuotto kertoo, kuinka paljon sijoituksesi arvo on noussut tai laskenut euroina.
Prosentuaalinen tuotto on aikapainotettu, joten lisäsijoitukset ja lunastukset eivät vaikuta siihen.`;

export const fees = `HALLINNOINTIPALKKIO
TUOTTOPALKKIO
MERKINTÄPALKKIO
LUNASTUSPALKKIO`;
