import type { TextKey } from '@core/language/translation';

/** What the catalogue says about the styles, by their Finnish names. */
export const InvestmentStyles: readonly { name: string; description: TextKey }[] = [
  { name: 'Arvosijoittaminen', description: 'investmentStyle.value-desc' },
  { name: 'Osinkosijoittaminen', description: 'investmentStyle.dividend-desc' },
  { name: 'Kasvu- ja pienyhtiösijoittaminen', description: 'investmentStyle.growth-desc' },
  { name: 'Hajautetut osakesijoitukset', description: 'investmentStyle.diversified-equity-desc' },
  { name: 'Lyhyet korkosijoitukset', description: 'investmentStyle.interest-desc' },
  { name: 'Yrityslainasijoitukset', description: 'investmentStyle.company-desc' },
  { name: 'Yhdistelmäratkaisut', description: 'investmentStyle.combined-desc' },
];
