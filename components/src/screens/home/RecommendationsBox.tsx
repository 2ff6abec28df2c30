/*
 * Puts recommendations in a box under a coloured header, and draws nothing while there are none.
 * The header and its rounded container are exported too, so they can be used apart from the box.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/** The service has nothing to recommend at present; the box appears with the first entry. */
const recommendations: readonly ReactElement[] = [];

/**
 * The comparison matters: false renders nothing, whereas a bare length of 0 would be rendered as a
 * number outside a text. The entries go in as an array, so each needs its own key.
 */
export const RecommendationsBox = () =>
  recommendations.length > 0 && (
    <Box style={{ marginBottom: Spacing.S24 }}>
      <RecommendationsHeader />
      {recommendations}
    </Box>
  );

export function RecommendationsHeader() {
  const { t } = useTranslation();
  return (
    <RecommendationsContaner>
      <PaddingHorizontal style={{ paddingVertical: Spacing.S20 }}>
        <TextDefault type="h5" color={Colors.white}>
          {t('recommendations.header')}
        </TextDefault>
      </PaddingHorizontal>
    </RecommendationsContaner>
  );
}

export const RecommendationsContaner = ({ children }: PropsWithChildren) => (
  <View style={styles.header}>{children}</View>
);

/**
 * Clipping keeps the children within the rounded top corners.
 */
const styles = StyleSheet.create({
  header: {
    backgroundColor: Colors.primary,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    overflow: 'hidden',
  },
});
