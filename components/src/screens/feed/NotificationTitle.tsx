/*
 * Draws the coloured strip that sits on top of a box, choosing its gradient by type.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { BorderRadius } from '@components/kit/tokens';

/**
 * Each pair is one colour, opaque at the left and at 0.9 opacity at the right.
 */
const bandColors: Partial<Record<string, readonly [string, string]>> = {
  other: ['#aecdc8', 'rgba(174, 205, 200, 0.9)'],
  service_article: ['#ffaa4d', 'rgba(255, 170, 77, 0.9)'],
  target_message: ['#ffaa4d', 'rgba(255, 170, 77, 0.9)'],
};
/**
 * Used for types missing above, 'product_article' among them.
 */
const newsColors = ['#5B618F', 'rgba(91, 97, 143, 0.9)'] as const;

/** The coloured band above a news or warning row. */
export const NotificationTitle = ({ type }: { type: string }) => (
  <LinearGradient
    colors={bandColors[type] ?? newsColors}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={{
      height: 24,
      borderTopLeftRadius: BorderRadius.default,
      borderTopRightRadius: BorderRadius.default,
    }}
  />
);
