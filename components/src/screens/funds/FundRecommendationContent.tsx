/*
 * Shows recommended funds as large cards under a title, or three placeholders until the list is
 * there.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box, ContentLoader } from '@components/kit/boxes';
import { DividerNoMargin } from '@components/kit/layoutPieces';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { Fund } from '@core/backend/funds/fund';
import { FundCard } from './FundCard';
import { FundGrid } from './FundGrid';

/**
 * Absent and empty mean different things here: undefined brings the placeholders, whereas an empty
 * array is truthy and leaves the grid with no cards at all.
 */
interface FundRecommendationContentProps {
  /** Absent while they are being loaded. */
  recommendations?: readonly Fund[];
}

/**
 * Title and text do not depend on the list, so they stay in place when the placeholders give way
 * to cards. Passing an empty array while loading would lose the placeholders.
 */
export function FundRecommendationContent({ recommendations }: FundRecommendationContentProps) {
  const { t } = useTranslation();
  return (
    <View style={{ marginBottom: Spacing.S40 }}>
      <Title>{t('invest.funds-title')}</Title>
      <Paragraph style={{ marginBottom: Spacing.S32 }}>{t('invest.funds-similar')}</Paragraph>
      <FundGrid>
        {recommendations
          ? recommendations.map((fund) => <FundCard key={fund.ticker} fund={fund} />)
          : [0, 1, 2].map((place) => (
              <Box key={place} style={styles.placeholder}>
                <ContentLoader variant="custom" />
              </Box>
            ))}
      </FundGrid>
      <DividerNoMargin />
    </View>
  );
}

/** As high as a card, so that nothing jumps when the funds are there. */
const styles = StyleSheet.create({
  placeholder: { height: 322, marginBottom: Spacing.S24, justifyContent: 'center' },
});
