/*
 * Shows one translated label; the bare import runs the translation module first.
 */
import { Text } from 'react-native';
import { useTranslation } from 'react-i18next';
import '@core/language/translation';

export function App() {
  const { t } = useTranslation();
  return <Text>{t('languageChange')}</Text>;
}
