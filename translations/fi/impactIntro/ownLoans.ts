/**
 * Describes the profit-sharing loans in Finnish, letting loans of one fund share its description.
 * The five wind loans insert this text below their own title line, the four solar and wind loans
 * insert the next constant, and the bioindustry loan carries its own wording. Series A of both
 * families adds a bulleted list in a multi-line template, where source line breaks and any
 * indentation become part of the text, so those lines must stay at the left margin.
 */
const windFund =
  'Vurovir Tuuli I on tuulivoimarahastomme, joka rakennuttaa ja omistaa tuulipuistoja Suomessa.\nVoitto-osuuslainan tuotto riippuu tuulipuistojen tuloksesta.';

/**
 * The \n inside makes this two lines, so series B, C and D each come to three lines with their
 * title.
 */
const solarAndWindFund =
  'Vurovir Aurinko ja Tuuli on rahastomme, joka sijoittaa aurinko- ja tuulivoimaloihin.\nVoitto-osuuslainan tuotto riippuu voimaloiden tuloksesta.';

/** Profit-sharing loans of the house's own funds. */
export const ownLoans = {
  'VurovirTuuliIvoitto-osuuslainaA': {
    info: `Vurovir Tuuli I voitto-osuuslaina A
${windFund}
Laina rahoittaa tuulipuistojen kaikkia vaiheita:
• suunnittelua ja luvitusta
• rakentamista ja sähköverkkoon liittämistä
• huoltoa tuotannon aikana`,
  },
  'VurovirTuuliIvoitto-osuuslainaB': { info: `Vurovir Tuuli I voitto-osuuslaina B\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaC': { info: `Vurovir Tuuli I voitto-osuuslaina C\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaD': { info: `Vurovir Tuuli I voitto-osuuslaina D\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaE/2021': { info: `Vurovir Tuuli I voitto-osuuslaina E/2021\n${windFund}` },
  'VurovirAurinkojaTuulivoitto-osuuslainaA': {
    info: `Vurovir Aurinko ja Tuuli voitto-osuuslaina A
${solarAndWindFund}
Aurinko- ja tuulivoima täydentävät toisiaan:
• aurinkovoimalat tuottavat eniten sähköä kesällä
• tuulivoimalat tuottavat eniten sähköä talvella
• yhteinen liityntä sähköverkkoon pienentää kustannuksia
Näin sähköntuotanto jakautuu tasaisemmin koko vuodelle.`,
  },
  'VurovirAurinkojaTuulivoitto-osuuslainaB': {
    info: `Vurovir Aurinko ja Tuuli voitto-osuuslaina B\n${solarAndWindFund}`,
  },
  'VurovirAurinkojaTuulivoitto-osuuslainaC': {
    info: `Vurovir Aurinko ja Tuuli voitto-osuuslaina C\n${solarAndWindFund}`,
  },
  'VurovirAurinkojaTuulivoitto-osuuslainaD': {
    info: `Vurovir Aurinko ja Tuuli voitto-osuuslaina D\n${solarAndWindFund}`,
  },
  'VurovirBioteollisuusIKy:nvoitto-osuuslaina': {
    info: 'Vurovir Bioteollisuus I Ky:n voitto-osuuslaina\nRahasto sijoittaa tuotantolaitoksiin, jotka valmistavat tuotteita uusiutuvista raaka-aineista fossiilisten sijaan.',
  },
};
