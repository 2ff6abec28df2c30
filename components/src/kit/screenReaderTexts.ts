import { useTranslation } from 'react-i18next';
import { fiKey, svKey } from '@core/language/translation';

/** What only screen readers say; the text tables hold what is seen. */
const texts = {
  [fiKey]: { showCharacters: 'Näytä merkit', progress: 'Edistyminen' },
  [svKey]: { showCharacters: 'Visa tecknen', progress: 'Framsteg' },
};

export function useScreenReaderTexts() {
  const { i18n } = useTranslation();
  return texts[i18n.language === svKey ? svKey : fiKey];
}
