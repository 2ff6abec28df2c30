/*
 * Supplies Swedish descriptions of finance-sector holdings, both funds and bonds, in the same info
 * shape with the name on the first line. No description is shared here, so every text is written
 * out in full in its entry.
 */
import type * as finnish from '../../fi/impactIntro/financeHoldings';

/**
 * The key is matched character by character, including '&', parentheses and slashes, which is why
 * such keys are quoted. Spaces are normally dropped, but one key keeps a gap both before '%' and
 * before 'Social', so a key cannot be rebuilt reliably by stripping all spaces from the title.
 * Most of the bonds carry the name alone; the fund texts add one or two lines on what the money is
 * used for.
 */
export const financeHoldings: typeof finnish.financeHoldings = {
  BlueOrchardMicrofinanceFundNEUR: {
    info: 'BlueOrchard Microfinance Fund N EUR\nFonden placerar i mikrofinansinstitut som beviljar små lån till företagare och hushåll i utvecklingsländer.\nMed hjälp av ett litet lån kan låntagaren till exempel starta ett företag och försörja sin familj.',
  },
  'EMFMicrofinanceFundAGmvKReinvested(FO/Teur)': {
    info: 'EMF Microfinance Fund AGmvK Reinvested (FO/Teur)\nFonden finansierar mikrofinansinstitut i utvecklingsländer, och med institutens lån kan småföretagare försörja sig.',
  },
  'M&GPositiveImpactFundClassEURCACC': {
    info: 'M&G Positive Impact Fund Class EUR C ACC\nFonden placerar i bolag som utöver avkastning eftersträvar en positiv effekt på miljön och samhället.',
  },
  LYXORMSCIWLDCLIMATECHG: {
    info: 'LYXOR MSCI WLD CLIMATE CHG\nIndexfonden lägger tyngdpunkten på bolag som anpassar sin verksamhet för att begränsa klimatförändringarna.',
  },
  'Uniqa3.25 %9.7.2035Green': { info: 'Uniqa 3.25 % 9.7.2035 Green' },
  'BancodeSabadel1.125 %11.3.2027Green': { info: 'Banco de Sabadel 1.125 % 11.3.2027 Green' },
  'CreditAgricole0,125 %9.12.2027 Social': {
    info: 'Credit Agricole 0,125 % 9.12.2027 Social\nMed det sociala obligationslånet finansieras projekt som förbättrar levnadsförhållandena för utsatta människor.\nSådana är till exempel boende till rimligt pris och hälsovård.',
  },
  'Storebrand1,875 %24.3.2031/51Green': { info: 'Storebrand 1,875 % 24.3.2031/51 Green' },
  'AIB2,875 %30.5.2026/31Green': { info: 'AIB 2,875 % 30.5.2026/31 Green' },
  SparkmindFundKy: { info: 'Sparkmind Fund Ky' },
  'ArionBankiHF0,375 %14.7.2025Green': { info: 'Arion Banki HF 0,375 % 14.7.2025 Green' },
  'CNPAssurances2%27.7.2050Green': { info: 'CNP Assurances 2% 27.7.2050 Green' },
  'Sparebank1Oestlanded0,125 %3.3.2028Green': { info: 'Sparebank1 Oestlanded 0,125 % 3.3.2028 Green' },
};
