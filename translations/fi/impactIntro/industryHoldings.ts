/**
 * Describes the impact fund's industrial, technology and property-related holdings in Finnish, in
 * the same name-then-explanation layout as the finance holdings. The number of lines in `info`
 * varies: the concrete entry splits into three, a name and two sentences, while an entry with the
 * name alone gives one. Decimal commas, full stops, percent signs and plus signs are part of the
 * keys, which is why those keys are quoted; changing 2,5 to 2.5 in a key would make a different
 * key.
 */
export const industryHoldings = {
  'VolvoCarAB2,5 %7.10.2027Green': {
    info: 'Volvo Car AB 2,5 % 7.10.2027 Green\nVihreällä joukkovelkakirjalainalla rahoitetaan sähköautojen kehittämistä ja valmistusta.',
  },
  'Telefonica2,502%5.2.2027/49Green': {
    info: 'Telefonica 2,502% 5.2.2027/49 Green\nVihreällä joukkovelkakirjalainalla rahoitetaan hankkeita, jotka parantavat televerkkojen energiatehokkuutta.',
  },
  'TeliaCompany1.375%11.2.2026Call': { info: 'Telia Company 1.375% 11.2.2026 Call' },
  SPINNOVAOYJ: { info: 'SPINNOVA OYJ\nYhtiö kehittää tekstiilikuitua, joka valmistetaan puusta.' },
  AVANTIUM: {
    info: 'AVANTIUM\nYhtiö kehittää kasvipohjaisia muoveja ja kemikaaleja, joilla voidaan korvata fossiilisia raaka-aineita.',
  },
  BetolarOyj: {
    info: 'Betolar Oyj\nYhtiö kehittää ratkaisuja, joilla betonin sementtiä voidaan korvata teollisuuden sivuvirroilla.\nNäin betonin valmistuksen hiilidioksidipäästöt pienenevät.',
  },
  'UPM0,125 %19.11.2028Green': {
    info: 'UPM 0,125 % 19.11.2028 Green\nVihreällä joukkovelkakirjalainalla rahoitetaan muun muassa kestävää metsätaloutta ja uusiutuvista raaka-aineista valmistettuja tuotteita.',
  },
  WoodlyOy: {
    info: 'Woodly Oy\nYhtiö valmistaa puupohjaista muovia, jota käytetään esimerkiksi pakkauksissa.',
  },
  AFYRENSAS: { info: 'AFYREN SAS' },
  'DigitalRealty0,625%15.7.2031Green': { info: 'Digital Realty 0,625% 15.7.2031 Green' },
  'Equinix0,25 %15.3.2027Green': { info: 'Equinix 0,25 % 15.3.2027 Green' },
  SolidateOy: { info: 'Solidate Oy' },
  'HamburgerHochbach0,125 %24.2.2031Green': { info: 'Hamburger Hochbach 0,125 % 24.2.2031 Green' },
  'IjsbeerFRN3mE+9,5%7.9.2024Green': { info: 'Ijsbeer FRN 3mE+9,5% 7.9.2024 Green' },
};
