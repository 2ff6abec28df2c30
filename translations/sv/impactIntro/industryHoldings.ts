/*
 * Supplies Swedish descriptions of industry-sector holdings, with shares and bonds mixed in one
 * flat object. Nothing but the text tells the two kinds apart: there is no type or category field
 * beside info.
 */
import type * as finnish from '../../fi/impactIntro/industryHoldings';

/**
 * The number of lines varies from one to three, so a reader has to cope with a name that has
 * nothing after it. Where a bond has a description, it tells what the loan finances; for a company
 * it tells what the company makes or develops. The percent sign follows the title's own spacing,
 * as in '2,5 %' against '2,502%', and the key has to copy that.
 */
export const industryHoldings: typeof finnish.industryHoldings = {
  'VolvoCarAB2,5 %7.10.2027Green': {
    info: 'Volvo Car AB 2,5 % 7.10.2027 Green\nMed det gröna obligationslånet finansieras utveckling och tillverkning av elbilar.',
  },
  'Telefonica2,502%5.2.2027/49Green': {
    info: 'Telefonica 2,502% 5.2.2027/49 Green\nMed det gröna obligationslånet finansieras projekt som förbättrar telenätens energieffektivitet.',
  },
  'TeliaCompany1.375%11.2.2026Call': { info: 'Telia Company 1.375% 11.2.2026 Call' },
  SPINNOVAOYJ: { info: 'SPINNOVA OYJ\nBolaget utvecklar en textilfiber som tillverkas av trä.' },
  AVANTIUM: {
    info: 'AVANTIUM\nBolaget utvecklar växtbaserade plaster och kemikalier som kan ersätta fossila råvaror.',
  },
  BetolarOyj: {
    info: 'Betolar Oyj\nBolaget utvecklar lösningar för att ersätta cementen i betong med industrins sidoströmmar.\nPå så sätt minskar koldioxidutsläppen från betongtillverkningen.',
  },
  'UPM0,125 %19.11.2028Green': {
    info: 'UPM 0,125 % 19.11.2028 Green\nMed det gröna obligationslånet finansieras bland annat hållbart skogsbruk och produkter av förnybara råvaror.',
  },
  WoodlyOy: {
    info: 'Woodly Oy\nBolaget tillverkar träbaserad plast som används till exempel i förpackningar.',
  },
  AFYRENSAS: { info: 'AFYREN SAS' },
  'DigitalRealty0,625%15.7.2031Green': { info: 'Digital Realty 0,625% 15.7.2031 Green' },
  'Equinix0,25 %15.3.2027Green': { info: 'Equinix 0,25 % 15.3.2027 Green' },
  SolidateOy: { info: 'Solidate Oy' },
  'HamburgerHochbach0,125 %24.2.2031Green': { info: 'Hamburger Hochbach 0,125 % 24.2.2031 Green' },
  'IjsbeerFRN3mE+9,5%7.9.2024Green': { info: 'Ijsbeer FRN 3mE+9,5% 7.9.2024 Green' },
};
