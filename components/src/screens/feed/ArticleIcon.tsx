/*
 * Picks the icon beside a feed article by its type: a lamp for service articles and target
 * messages, the news icon for the rest, and nothing for 'other'.
 */
import { View } from 'react-native';
import { IconLamp } from '@components/icons/GoalIcons';
import { NewsIcon } from '@components/icons/MainIcons';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';

/** Stands under the pictograms of the transactions around it. */
export function ArticleIcon({ type }: { type: string }) {
  // Called before the early return, since hooks must run in the same order on each render.
  const { isNonSmall } = useLayout();
  if (type === 'other') return null;
  const isService = type === 'service_article' || type === 'target_message';
  return (
    <View style={isNonSmall && { marginRight: Spacing.S16 }}>
      {isService ? <IconLamp size={40} /> : <NewsIcon color="#5B618F" width={40} height={40} />}
    </View>
  );
}
