/*
 * Shows the strip of risk levels with a description, a warning and a notice for refused levels.
 * The current level comes in as a prop, while a press writes to questionStore, so the parent has
 * to observe the store and pass the new value back down. The only state kept here is whether the
 * notice is open.
 */
import { runInAction } from 'mobx';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FlexRow, useLayout } from '@components/kit/layout';
import { UiScrollView } from '@components/kit/scrollViews';
import { Paragraph, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { modalContentStyles, UiModal } from '@components/kit/uiModal';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';
import { questionStore } from '@core/stores/questionStore';
import { RiskInfoButton } from './RiskInfoButton';
import { RiskLevelCell, type RiskLevelChoice } from './RiskLevelCell';

interface RiskSelectorProps extends RiskLevelChoice {
  /** In rising order. The identifier is empty where the proposal has no distribution. */
  riskLevels: readonly { riskLevel: number; strategyIdentifier: string }[];
  riskTolerance: number;
}

/**
 * Below 4, from 4 to 7, and above 7. The key 'risk-taker' belongs to the lowest tolerances,
 * despite its name.
 */
function toleranceText(riskTolerance: number): TextKey {
  if (riskTolerance > 7) return 'app.calculator.risk-seeking';
  return riskTolerance < 4 ? 'app.calculator.risk-taker' : 'app.calculator.risk-tolerant';
}

/**
 * One level off the suggestion is still fine, as in the coloured band of RiskLevelCell. With 5
 * suggested, 4 to 6 give no warning, 3 is too low and 7 too high.
 */
function warningFor({ value, suggestedValue }: RiskLevelChoice): TextKey | undefined {
  if (value > suggestedValue + 1) return 'app.calculator.higher-than-recommended';
  return value < suggestedValue - 1 ? 'app.calculator.lower-than-recommended' : undefined;
}

/** Has the customer choose a risk level, as high as their answers allow. */
export function RiskSelector({ riskLevels, riskTolerance, ...choice }: RiskSelectorProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Used to scroll to the highest levels once the content has its size, where the strip is wider
  // than the screen.
  const strip = useRef<ScrollView>(null);
  const [isRefused, setRefused] = useState(false);
  const { value, suggestedValue, maximumValue } = choice;
  const warning = warningFor(choice);

  // Takes the whole entry, since the level and its strategy have to be stored together.
  const choose = ({ riskLevel, strategyIdentifier }: RiskSelectorProps['riskLevels'][number]) => {
    // The maximum itself is allowed: with 7, a press on 7 is stored, while 8 opens the notice and
    // leaves the store as it was.
    if (riskLevel > maximumValue) return setRefused(true);
    // One action for both fields, so no observer sees the new level with the strategy of the old
    // one. Where the level has no distribution, the empty identifier replaces the former one.
    runInAction(() => Object.assign(questionStore, { riskLevel, strategyIdentifier }));
  };

  return (
    <View>
      <FlexRow style={styles.title}>
        <TextDefault type="h5" accessibilityRole="header">
          {`${t('app.calculator.risklevel')} ${value}`}
        </TextDefault>
        <RiskInfoButton />
      </FlexRow>
      <Paragraph>
        {t('app.calculator.risk-description', { riskText: t(toleranceText(riskTolerance)) })}
      </Paragraph>
      {/* Without a warning the line keeps its height. */}
      <TextDefault
        type="t2"
        aria-hidden={!warning}
        color={warning ? Colors.error : Colors.white}
        style={{ marginBottom: Spacing.S4 }}
      >
        {warning ? t(warning) : '-'}
      </TextDefault>
      <UiScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={[styles.strip, !isSmall && styles.centred]}
      >
        <View role="radiogroup" aria-label={t('app.calculator.risklevel')} style={styles.levels}>
          {riskLevels.map((entry) => (
            <View key={entry.riskLevel} style={styles.column}>
              <RiskLevelCell level={entry.riskLevel} {...choice} onPress={() => choose(entry)} />
              {entry.riskLevel === suggestedValue && suggestedValue < 9 && (
                <TextDefault type="t3" style={[styles.recommended, suggestedValue === 1 && { left: 0 }]}>
                  {t('app.calculator.recommended')}
                </TextDefault>
              )}
            </View>
          ))}
        </View>
      </UiScrollView>
      <UiModal isVisible={isRefused} onBackdropPress={() => setRefused(false)} style={styles.notice}>
        <View style={[modalContentStyles, { paddingBottom: Spacing.S16 }]}>
          <Paragraph>{t('app.calculator.maximum-risklevel', { value: maximumValue })}</Paragraph>
        </View>
      </UiModal>
    </View>
  );
}

/**
 * The label "recommended" is wider than its column and placed absolutely, so it does not push the
 * levels apart. With cells of 32, the strip is 320 wide plus 10 of padding. Under level 8 the
 * label runs from 214 to 324 and fits; under level 9 it would reach 356, so levels 9 and 10 go
 * without it. The column height of 60 leaves 28 below the cell for it.
 */
const styles = StyleSheet.create({
  title: { alignItems: 'center', justifyContent: 'space-between', marginBottom: Spacing.S16 },
  strip: { paddingHorizontal: 10 },
  centred: { flexGrow: 1, justifyContent: 'center' },
  levels: { flexDirection: 'row' },
  column: { height: 60 },
  recommended: { position: 'absolute', bottom: 0, left: -10, width: 110 },
  notice: { marginHorizontal: Spacing.S24 },
});
