/*
 * Sets two pies side by side with an arrow from the present portfolio to the proposed one. Both go
 * through the same labelled pie, so they differ only in their groups and caption.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconArrowRight } from '@components/icons/ArrowIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { SecurityGroup } from '@core/backend/customer/proposalSecurities';
import { PercentagePieAsset } from './PercentagePieAsset';

interface ComparePiesProps {
  currentPercentages: readonly SecurityGroup[];
  namePercentages: readonly SecurityGroup[];
}

/** What the customer has now, and what is proposed. */
export function ComparePies({ currentPercentages, namePercentages }: ComparePiesProps) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.row}>
      <LabelledPie groups={currentPercentages} label={t('app.ImpactToggleOn.comparebox.currentportfolio')} />
      <IconArrowRight style={styles.arrow} />
      <LabelledPie groups={namePercentages} label={t('app.ImpactToggleOn.comparebox.newportfolio')} />
    </FlexRow>
  );
}

/**
 * Serves as both the pie's size and the width of its column, so a long caption wraps below the pie
 * instead of widening it.
 */
const PIE_SIZE = 100;
/**
 * Taken as the icon's height when the arrow is placed; it does not size the icon.
 */
const ARROW_HEIGHT = 10;

const LabelledPie = ({ groups, label }: { groups: readonly SecurityGroup[]; label: string }) => (
  <View style={styles.pie}>
    <PercentagePieAsset assetClasses={groups} size={PIE_SIZE} borderWidth={10} />
    <TextDefault type="t2" style={styles.label}>
      {label}
    </TextDefault>
  </View>
);

/**
 * The row aligns at the top so that captions of different length leave the pies level. The arrow
 * is therefore centred on the pies by its margin: (100 - 10) / 2 = 45.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', justifyContent: 'space-evenly', marginBottom: Spacing.S24 },
  pie: { width: PIE_SIZE, alignItems: 'center' },
  arrow: { marginTop: (PIE_SIZE - ARROW_HEIGHT) / 2 },
  label: { marginTop: Spacing.S16, textAlign: 'center' },
});
