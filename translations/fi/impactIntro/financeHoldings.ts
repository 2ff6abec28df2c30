/**
 * Describes the impact fund's finance holdings in Finnish, one object with an `info` text per
 * holding. The first line of `info` is the display name, and an explanation may follow after \n;
 * several bonds have the name alone, so a reader that splits on \n must cope with a single line.
 * The keys are the names run together, but not by one strict rule: some keep the space before the
 * percent sign, and one also keeps the space before its last word. A key therefore can't be
 * rebuilt by stripping spaces from the name and must be matched exactly.
 */
export const financeHoldings = {
  BlueOrchardMicrofinanceFundNEUR: {
    info: 'BlueOrchard Microfinance Fund N EUR\nRahasto sijoittaa mikrorahoituslaitoksiin, jotka myöntävät pieniä lainoja kehittyvien maiden yrittäjille ja kotitalouksille.\nPienen lainan avulla lainansaaja voi esimerkiksi perustaa yrityksen ja hankkia perheelleen toimeentulon.',
  },
  'EMFMicrofinanceFundAGmvKReinvested(FO/Teur)': {
    info: 'EMF Microfinance Fund AGmvK Reinvested (FO/Teur)\nRahasto rahoittaa kehittyvien maiden mikrorahoituslaitoksia, joiden lainoilla pienyrittäjät voivat hankkia itselleen toimeentulon.',
  },
  'M&GPositiveImpactFundClassEURCACC': {
    info: 'M&G Positive Impact Fund Class EUR C ACC\nRahasto sijoittaa yhtiöihin, jotka tavoittelevat tuoton lisäksi myönteistä vaikutusta ympäristöön ja yhteiskuntaan.',
  },
  LYXORMSCIWLDCLIMATECHG: {
    info: 'LYXOR MSCI WLD CLIMATE CHG\nIndeksirahasto painottaa yhtiöitä, jotka mukauttavat toimintaansa ilmastonmuutoksen hillitsemiseksi.',
  },
  'Uniqa3.25 %9.7.2035Green': { info: 'Uniqa 3.25 % 9.7.2035 Green' },
  'BancodeSabadel1.125 %11.3.2027Green': { info: 'Banco de Sabadel 1.125 % 11.3.2027 Green' },
  'CreditAgricole0,125 %9.12.2027 Social': {
    info: 'Credit Agricole 0,125 % 9.12.2027 Social\nYhteiskunnallisella joukkovelkakirjalainalla rahoitetaan hankkeita, jotka parantavat heikossa asemassa olevien ihmisten elinoloja.\nNiitä ovat esimerkiksi kohtuuhintainen asuminen ja terveydenhuolto.',
  },
  'Storebrand1,875 %24.3.2031/51Green': { info: 'Storebrand 1,875 % 24.3.2031/51 Green' },
  'AIB2,875 %30.5.2026/31Green': { info: 'AIB 2,875 % 30.5.2026/31 Green' },
  SparkmindFundKy: { info: 'Sparkmind Fund Ky' },
  'ArionBankiHF0,375 %14.7.2025Green': { info: 'Arion Banki HF 0,375 % 14.7.2025 Green' },
  'CNPAssurances2%27.7.2050Green': { info: 'CNP Assurances 2% 27.7.2050 Green' },
  'Sparebank1Oestlanded0,125 %3.3.2028Green': { info: 'Sparebank1 Oestlanded 0,125 % 3.3.2028 Green' },
};
