/*
 * Supplies Swedish descriptions of property holdings as info texts that open with the holding's
 * name; one issuer's description is shared by two loans.
 */
import type * as finnish from '../../fi/impactIntro/propertyHoldings';

const yFoundation = 'Stiftelsen erbjuder hyresbostäder till rimligt pris och förebygger bostadslöshet.';

/**
 * Two loans of one issuer differ in key by rate and maturity, so both parts are needed to tell
 * them apart. Words after the rate are joined in the key: a title ending in 'Perp Green' has a key
 * ending in 'PerpGreen'.
 */
export const propertyHoldings: typeof finnish.propertyHoldings = {
  'YITFloat31.3.2024Green': {
    info: 'YIT Float 31.3.2024 Green\nMed det gröna obligationslånet finansieras energieffektiva byggnader.',
  },
  'CibusNordicREABFloat3mStib+5,95 %2.9.2025': { info: 'Cibus Nordic RE AB Float 3m Stib+5,95 % 2.9.2025' },
  'Y-Foundation1,625 %4.10.2026': { info: `Y-Foundation 1,625 % 4.10.2026\n${yFoundation}` },
  'Y-Foundation3,125 %4.10.2023': { info: `Y-Foundation 3,125 % 4.10.2023\n${yFoundation}` },
  'CityconOyj3,625%PerpGreen': {
    info: 'Citycon Oyj 3,625% Perp Green\nMed det gröna obligationslånet finansieras energieffektiva köpcentrum.',
  },
  'KlovernABFRN10.2.2025Green': { info: 'Klovern AB FRN 10.2.2025 Green' },
  'SBB0,75%14.12.2028SocialBond': { info: 'SBB 0,75% 14.12.2028 Social Bond' },
  'OddMollyFloat7.10.2024Green': { info: 'Odd Molly Float 7.10.2024 Green' },
};
