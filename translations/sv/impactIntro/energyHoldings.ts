/*
 * Supplies Swedish descriptions of energy-sector holdings, looked up by a key built from the
 * holding's name. Each entry wraps its text in an info property: the full name comes first, and a
 * description may follow after \n. Where two holdings belong to the same issuer, the description
 * sits in a constant above the object and is spliced into both entries, so one edit changes both.
 */
import type * as finnish from '../../fi/impactIntro/energyHoldings';

/**
 * Starts without a name or a leading \n, because the template that uses it adds both. As this text
 * has two lines of its own, the finished info has three.
 */
const orsted =
  'Bolaget bygger och driver havsbaserade vindparker.\nMed det gröna obligationslånet finansieras projekt för förnybar energi.';

const smakraft = 'Bolaget producerar el i små vattenkraftverk.';

const europeanEnergy = 'Bolaget utvecklar och bygger vind- och solkraftverk.';

/**
 * These constants must stay above the object: its templates read them while the module loads, and
 * a const read before its declaration has run throws a ReferenceError.
 */
const tennet =
  'Bolaget ansvarar för överföringsnätet för el.\nMed det gröna obligationslånet finansieras anslutning av havsbaserad vindkraft till elnätet.';

/**
 * Keys are the title with its spaces taken out, except that a gap before a percent sign stays:
 * '1.75 %' keeps it, while '6,50%' has none in either place. Decimal points and commas are also
 * kept as the title has them. A lookup needs the exact key, so correcting the look of a title must
 * not alter its key. Several entries hold just the name, so splitting their info at \n gives a
 * single part and no description.
 */
export const energyHoldings: typeof finnish.energyHoldings = {
  KempowerOyj: { info: 'Kempower Oyj' },
  'Nordex6,50%1.2.2023Green': {
    info: 'Nordex 6,50% 1.2.2023 Green\nBolaget tillverkar vindkraftverk.\nMed det gröna obligationslånet finansieras produktion av förnybar energi.',
  },
  'Orsted1.75 %9.9.2027/3019Green': { info: `Orsted 1.75 % 9.9.2027/3019 Green\n${orsted}` },
  'Orsted1,5 %18.8.2030GreenCall': { info: `Orsted 1,5 % 18.8.2030 Green Call\n${orsted}` },
  'ScatecASAFRN19.8.2025Green': {
    info: 'Scatec ASA FRN 19.8.2025 Green\nBolaget bygger solkraftverk i utvecklingsländer.',
  },
  SCATECSOLARASA: { info: 'SCATEC SOLAR ASA' },
  'Smakraft1,875 %13.4.2026': { info: `Smakraft 1,875 % 13.4.2026\n${smakraft}` },
  'SmakraftFRN2.11.2023Green': { info: `Smakraft FRN 2.11.2023 Green\n${smakraft}` },
  OX2Ab: { info: 'OX2 Ab\nBolaget utvecklar och bygger vindparker.' },
  'EuropeanEnergyFloat16.9.2025': { info: `European Energy Float 16.9.2025\n${europeanEnergy}` },
  'EuropeanEnergy6,125 %Perp22.9.2023/3020Green': {
    info: `European Energy 6,125 % Perp 22.9.2023/3020 Green\n${europeanEnergy}`,
  },
  'TenneT2,374 %Perp22.7.2025/49Green': { info: `TenneT 2,374 % Perp 22.7.2025/49 Green\n${tennet}` },
  'TenneT0,875 %3.6.2030Green': { info: `TenneT 0,875 % 3.6.2030 Green\n${tennet}` },
  'Iberdrola1,575 %Perp16.11.2027/49Green': {
    info: 'Iberdrola 1,575 % Perp 16.11.2027/49 Green\nMed det gröna obligationslånet finansieras produktion av förnybar energi.',
  },
  'ScandinavianBiogasFRN8.6.2026': {
    info: 'Scandinavian Biogas FRN 8.6.2026\nBolaget tillverkar biogas av avfall.\nBiogas kan ersätta fossila bränslen inom trafiken och industrin.',
  },
  ScandinavianBiogasFuelsInternationalAB: { info: 'Scandinavian Biogas Fuels International AB' },
  'VestasWindSystemsA/S': {
    info: 'Vestas Wind Systems A/S\nBolaget tillverkar, installerar och underhåller vindkraftverk.',
  },
  'WAGAENERGYSAW/I': {
    info: 'WAGA ENERGY SA W/I\nBolaget förädlar deponigas till biometan som kan ersätta naturgas.',
  },
  CLOUDBERRYCLEANENERGYAS: { info: 'CLOUDBERRY CLEAN ENERGY AS' },
  'FintoilHamina7,5%1.7.2025': { info: 'Fintoil Hamina 7,5% 1.7.2025' },
  ZaptecAS: { info: 'Zaptec AS' },
  AKERCARBONCAPTUREAS: { info: 'AKER CARBON CAPTURE AS' },
  HAFFNERENERGYSA: { info: 'HAFFNER ENERGY SA' },
  SEAWAY7ASA: { info: 'SEAWAY 7 ASA' },
  HexiconAB: { info: 'Hexicon AB' },
};
