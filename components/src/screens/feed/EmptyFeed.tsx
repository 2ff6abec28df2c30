/*
 * Stands in for the feed's rows when there is nothing to list: a bell and a translated line in the
 * same box that feed rows use.
 */
import { useTranslation } from 'react-i18next';
import { IconBell } from '@components/icons/FeedIcons';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { BoxFeed } from './rowParts';

export function EmptyFeed() {
  const { t } = useTranslation();
  return (
    <BoxFeed>
      <IconBell style={{ marginBottom: Spacing.S8 }} />
      <TextDefault>{t('app.lastupdates.no-new-transactions')}</TextDefault>
    </BoxFeed>
  );
}
