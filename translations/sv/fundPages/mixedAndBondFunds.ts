/*
 * Builds the Swedish page text for five mixed and bond funds as multi-line strings keyed by fund
 * code. The strings follow a common order: the summary block, a headline and description, risk
 * level, performance, asset classes, fees and managers. The repeated blocks come from sharedWords
 * and are inserted when the module loads.
 */
import type * as finnish from '../../fi/fundPages/mixedAndBondFunds';
import { fees, returns, summary } from './sharedWords';

/**
 * VRKINDRA lists its fee headings by hand because it has three, without AVKASTNINGSARVODE; using
 * fees would add that heading. It also shows only the year-to-date period, where the other four
 * list 3 and 5 years too. Asset class order is set per fund: VRGROWT starts with Övrigt, the other
 * mixed funds with Räntor, and VRBONDH has Räntor alone. Keep these differences when copying an
 * entry.
 */
export const mixedAndBondFunds: typeof finnish.mixedAndBondFunds = {
  VRBALAN: `${summary}
En balanserad lösning i en enda fond
Kovra Balance är en balanserad blandfond som placerar i andra fonder och diversifierar medlen mellan olika tillgångsslag.
Risknivå 3/7
Värdeutveckling


${returns}
Läs mer

Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.
5 ÅR P.A.
Tillgångsslag
Räntor
Aktier
Övrigt
Arvoden och kostnader
${fees}
Portföljförvaltare
`,
  VRGROWT: `${summary}
En tillväxtinriktad lösning i en enda fond
Kovra Growth är en tillväxtinriktad blandfond som placerar i andra fonder med tyngdpunkt på aktier.
Risknivå 3/7
Värdeutveckling
${returns}
Läs mer
Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.
5 ÅR P.A.
Tillgångsslag
Övrigt
Räntor
Aktier

Arvoden och kostnader
${fees}
Portföljförvaltare
`,
  VRCAUTI: `${summary}
En försiktig lösning i en enda fond
Kovra Cautious är en försiktig blandfond som placerar i andra fonder med tyngdpunkt på ränteplaceringar.
Risknivå 3/7
Värdeutveckling
${returns}
Läs mer

Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.
5 ÅR P.A.

Tillgångsslag
Räntor
Aktier
Övrigt
Arvoden och kostnader
${fees}
Portföljförvaltare`,
  VRKINDRA: `${summary}
Avkastning samt nytta för samhället och miljön
Kovra Kindra eftersträvar nytta för samhället och miljön utan att ge avkall på marknadens avkastning.
Risknivå 3/7
Värdeutveckling
${returns}
Läs mer
Historisk avkastning
FRÅN ÅRETS BÖRJAN
Tillgångsslag
Räntor
Aktier
Övrigt
Arvoden och kostnader
FÖRVALTNINGSARVODE
TECKNINGSARVODE
INLÖSENARVODE
Portföljförvaltare
`,
  VRBONDH: `${summary}
Högre avkastning på räntemarknaden
Kovra Bond placerar i företagens efterställda lån, som har en högre förväntad avkastning än vanliga företagslån.
Risknivå 3/7

Värdeutveckling
${returns}
Läs mer

Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.
5 ÅR P.A.

Tillgångsslag
Räntor

Arvoden och kostnader
${fees}
Portföljförvaltare
`,
};
