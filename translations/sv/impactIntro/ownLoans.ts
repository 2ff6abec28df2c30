/*
 * Supplies Swedish descriptions of profit-sharing loans tied to the house's own funds. Two fund
 * descriptions are kept as constants and reused across the loan series, and the A series of each
 * fund adds a bulleted list.
 */
import type * as finnish from '../../fi/impactIntro/ownLoans';

/**
 * Shared by the five series A to E, so a change here shows in all of them.
 */
const windFund =
  'Vurovir Tuuli I är vår vindkraftsfond, som låter bygga och äger vindparker i Finland.\nAvkastningen på vinstandelslånet beror på vindparkernas resultat.';

/**
 * Shared by the four series A to D of the solar and wind fund.
 */
const solarAndWindFund =
  'Vurovir Aurinko ja Tuuli är vår fond, som placerar i sol- och vindkraftverk.\nAvkastningen på vinstandelslånet beror på kraftverkens resultat.';

/**
 * The two A entries use template literals that span several source lines, so the line breaks and
 * any indentation inside the backticks become part of the text; indenting them to match the code
 * would put spaces on screen. The first A text comes to seven lines: the name, two from the
 * constant, one lead-in and three bullets. Titles and keys keep the Finnish product name, while
 * the descriptions are Swedish.
 */
export const ownLoans: typeof finnish.ownLoans = {
  'VurovirTuuliIvoitto-osuuslainaA': {
    info: `Vurovir Tuuli I voitto-osuuslaina A
${windFund}
Lånet finansierar vindparkernas alla skeden:
• planering och tillstånd
• byggande och anslutning till elnätet
• underhåll under produktionen`,
  },
  'VurovirTuuliIvoitto-osuuslainaB': { info: `Vurovir Tuuli I voitto-osuuslaina B\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaC': { info: `Vurovir Tuuli I voitto-osuuslaina C\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaD': { info: `Vurovir Tuuli I voitto-osuuslaina D\n${windFund}` },
  'VurovirTuuliIvoitto-osuuslainaE/2021': { info: `Vurovir Tuuli I voitto-osuuslaina E/2021\n${windFund}` },
  'VurovirAurinkojaTuulivoitto-osuuslainaA': {
    info: `Vurovir Aurinko ja Tuuli voitto-osuuslaina A
${solarAndWindFund}
Sol- och vindkraft kompletterar varandra:
• solkraftverken producerar mest el på sommaren
• vindkraftverken producerar mest el på vintern
• en gemensam anslutning till elnätet sänker kostnaderna
På så sätt fördelas elproduktionen jämnare över hela året.`,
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
    info: 'Vurovir Bioteollisuus I Ky:n voitto-osuuslaina\nFonden placerar i produktionsanläggningar som tillverkar produkter av förnybara råvaror i stället för fossila.',
  },
};
