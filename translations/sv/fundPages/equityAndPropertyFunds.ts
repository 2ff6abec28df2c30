/*
 * Builds the Swedish page text for four equity and property funds, one multi-line string per fund
 * code. Each string is put together once, when the module loads, from its own lines and blocks
 * imported from sharedWords, so an edit to a shared block reaches the funds that use it.
 */
import type * as finnish from '../../fi/fundPages/equityAndPropertyFunds';
import { fees, returns, summary } from './sharedWords';

/**
 * Line breaks and blank lines inside the backticks are part of the value, and the entries differ
 * in them; VRDIVEQ and VRSMALLCP also end with a line break. VRPROPFDA spells out three fee
 * headings instead of using fees, because the redemption fee is replaced by a note pointing to the
 * prospectus. Inserting fees there would bring back a fourth heading.
 */
export const equityAndPropertyFunds: typeof finnish.equityAndPropertyFunds = {
  VRDAC: `${summary}
Värdebolag i det tyskspråkiga Europa
Kovra DACH placerar i värdebolag i det tyskspråkiga Europa vars aktiepris enligt våra portföljförvaltare är lägre än bolagets verkliga värde.
Risknivå 4/7

Värdeutveckling
${returns}

Historisk avkastning

Tillgångsslag
${fees}
Portföljförvaltare`,
  VRDIVEQ: `${summary}

Stabilt kassaflöde från europeiska utdelningsbolag
Kovra Dividend placerar i europeiska utdelningsbolag. Till ägare av andelar i T-serien betalar fonden en avkastningsandel fyra gånger per år.
Risknivå 4/7

Värdeutveckling
${returns}
Läs mer

Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.

Tillgångsslag
Aktier
Arvoden och kostnader
${fees}
Portföljförvaltare
Placera

`,
  VRSMALLCP: `${summary}
Tillväxt från små bolag i det tyskspråkiga Europa
Kovra Small Cap placerar i små bolag i Tyskland, Schweiz och Österrike.
Risknivå 4/7
Värdeutveckling
Historisk avkastning
FRÅN ÅRETS BÖRJAN
3 ÅR P.A.
5 ÅR P.A.
Tillgångsslag
Aktier
Arvoden och kostnader
${fees}
Portföljförvaltare
`,
  VRPROPFDA: `${summary}
Hyresavkastning från fastigheter
Kovra Property placerar i fastigheter och eftersträvar ett årligt kassaflöde på cirka 4–6 procent från hyresintäkter.
Risknivå 6/7
Värdeutveckling
${returns}
Läs mer
Tillgångsslag
Arvoden och kostnader
FÖRVALTNINGSARVODE
AVKASTNINGSARVODE
TECKNINGSARVODE
*Läs om hur inlösenarvodet fastställs i fondprospektet
Portföljförvaltare`,
};
