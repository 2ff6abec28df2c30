import { useTranslation } from 'react-i18next';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

/** Stands over the rows of a phone, which have no columns to name. */
export function EventsHeading() {
  const { t } = useTranslation();
  return (
    <TextDefault type="h6" accessibilityRole="header" style={{ paddingVertical: Spacing.S16 }}>
      {t('reportBox.events')}
    </TextDefault>
  );
}
