/*
 * Draws the head of the feed that useFeed supplies, as a titled list of rows. The feed has three
 * states here: not there yet, empty, or filled, and the first two are settled before the list is
 * built. Each entry gets a RowBoundary of its own around its FeedRow.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { RowBoundary } from '@components/kit/boundaries';
import { ContentLoader, Subtitle } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import { isAndroid } from '@core/platform/platformFlags';
import { FeedRow } from './FeedRow';
import { BoxFeed } from './rowParts';
import { useFeed } from './useFeed';

const SHOWN_ENTRIES = 12;

/** The latest events on the home tab. */
export const FeedHome = observer(function FeedHome() {
  const { t } = useTranslation();
  const feed = useFeed();

  // No feed yet means loading, which differs from an empty list.
  if (!feed) {
    return (
      <BoxFeed>
        <ContentLoader variant="facebook" />
      </BoxFeed>
    );
  }
  // An empty list hides the heading too.
  if (feed.length === 0) return null;
  return (
    <View style={{ marginBottom: isAndroid ? Spacing.S8 : Spacing.S40 }}>
      <Subtitle>{t('reportBox.events')}</Subtitle>
      {feed.slice(0, SHOWN_ENTRIES).map((entry, index) => (
        <RowBoundary key={index} data={[entry]}>
          <FeedRow feed={entry} />
        </RowBoundary>
      ))}
    </View>
  );
});
