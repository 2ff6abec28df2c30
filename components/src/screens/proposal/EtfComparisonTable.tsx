/*
 * Lays out a table that compares the impact portfolio with the ETF portfolio. The heading, the
 * rows of values and the rows of check marks all pass through one line component, which alone sets
 * the column widths and borders. Figures that depend on the proposal come in as finished strings
 * and are printed as they are; the fee and the yes-or-no qualities are fixed here.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCheckCircle, IconCircle } from '@components/icons/CircleIcons';
import { FlexRow } from '@components/kit/layout';
import { TextBold, TextMedium } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';

/**
 * One row's content for the two columns. Rows of text use it with strings and rows of check marks
 * with booleans, and the field names match the row components' props, so a pair can be spread
 * straight into a row.
 */
interface Pair<Value> {
  impactValue: Value;
  etfValue: Value;
}

interface EtfComparisonTableProps {
  riskLevel: number;
  cost: Pair<string>;
  companyCount: Pair<string>;
  co2: Pair<string>;
}

/**
 * One constant fills both columns, so the two fees cannot drift apart.
 */
const MANAGEMENT_FEE = '0,45 %';

const both = { impactValue: true, etfValue: true };
const onlyImpact = { impactValue: true, etfValue: false };

/**
 * The order here is the order on screen. A label is both the translation key and the React key of
 * its row, so it may occur only once.
 */
const qualities: readonly (Pair<boolean> & { label: TextKey })[] = [
  { label: 'comparison.for-you', ...both },
  { label: 'comparison.etf', ...both },
  { label: 'comparison.balanced', ...both },
  { label: 'comparison.invest-responsible', ...onlyImpact },
  { label: 'comparison.environmental-benefit', ...onlyImpact },
  { label: 'comparison.social-benefit', ...onlyImpact },
];

/** The two types of portfolio side by side. */
export function EtfComparisonTable({ riskLevel, cost, companyCount, co2 }: EtfComparisonTableProps) {
  const { t } = useTranslation();
  return (
    <View>
      <TableLine
        label={<TextBold size={FontSize.S14}>{t('comparison.risk-level', { level: riskLevel })}</TextBold>}
        impact={<ColumnTitle>{t('menu.impact').toUpperCase()}</ColumnTitle>}
        etf={<ColumnTitle>{t('profile.contractSection.etf')}</ColumnTitle>}
        isFirst
      />
      <ValueRow label="fund.managementfee" impactValue={MANAGEMENT_FEE} etfValue={MANAGEMENT_FEE} />
      <ValueRow label="comparison.cost-of-products" {...cost} />
      <ValueRow label="comparison.company-count" {...companyCount} />
      <ValueRow label="comparison.co2-value" {...co2} />
      {qualities.map((quality) => (
        <CheckRow key={quality.label} {...quality} />
      ))}
    </View>
  );
}

/**
 * The cells are ready-made nodes, which lets the heading, text and check marks share the same
 * columns.
 */
interface TableLineProps {
  label: ReactNode;
  impact: ReactNode;
  etf: ReactNode;
  isFirst?: boolean;
}

/**
 * The first line drops its top padding, so the table starts flush with whatever stands above it.
 */
const TableLine = ({ label, impact, etf, isFirst }: TableLineProps) => (
  <FlexRow style={[styles.line, !isFirst && { paddingTop: Spacing.S16 }]}>
    <View style={styles.label}>{label}</View>
    <View style={[styles.value, styles.between]}>{impact}</View>
    <View style={styles.value}>{etf}</View>
  </FlexRow>
);

const ColumnTitle = ({ children }: { children: string }) => (
  <TextBold size={FontSize.S10}>{children}</TextBold>
);

function ValueRow({ label, impactValue, etfValue }: Pair<string> & { label: TextKey }) {
  const { t } = useTranslation();
  return (
    <TableLine
      label={<TextMedium size={FontSize.S14}>{t(label)}</TextMedium>}
      impact={<TextBold size={FontSize.S12}>{impactValue}</TextBold>}
      etf={<TextBold size={FontSize.S12}>{etfValue}</TextBold>}
    />
  );
}

function CheckRow({ label, impactValue, etfValue }: Pair<boolean> & { label: TextKey }) {
  const { t } = useTranslation();
  return (
    <TableLine
      label={<TextMedium size={FontSize.S14}>{t(label)}</TextMedium>}
      impact={<CheckMark isChecked={impactValue} />}
      etf={<CheckMark isChecked={etfValue} />}
    />
  );
}

/**
 * An icon carries no text, so the view is given an image role and a translated yes or no for
 * screen readers.
 */
function CheckMark({ isChecked }: { isChecked: boolean }) {
  const { t } = useTranslation();
  return (
    <View role="img" aria-label={t(isChecked ? 'yes' : 'no')}>
      {isChecked ? <IconCheckCircle /> : <IconCircle />}
    </View>
  );
}

/**
 * The flex values 3, 1 and 1 give the label three fifths of the width and each value one fifth.
 * Only the impact cell has a right border, which makes the line between the two columns.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', paddingBottom: Spacing.S16, ...SharedStyles.bottomBorder },
  label: { flex: 3, paddingRight: Spacing.S8 },
  value: { flex: 1, alignItems: 'center' },
  between: { borderRightWidth: 1, borderRightColor: Colors.border },
});
