/*
 * Draws the lines inside the report boxes: documents or events with an optional date and icon, and
 * figures with a coloured amount. The rows share one style with a border below, so a list asks for
 * a top border on its first row and the lines between rows are not doubled. Free content, such as
 * the text for an empty list, goes into the plain container that the figure row is built on too.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxTouchable } from '@components/kit/boxTouchable';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';
import { replaceContractName } from '../nameTables';

interface Bordered {
  topBorder?: boolean;
}

/**
 * The label is not shown as given: it passes through replaceContractName with the current
 * language, which is why the row observes appStore.
 */
interface ReportRowProps extends Bordered {
  label: string;
  /** Stands before the label, for example a date. */
  value?: string;
  icon?: ReactNode;
  onPress?: () => void;
}

/** One document or event in a box. */
export const ReportRow = observer(function ReportRow({
  label,
  value,
  topBorder,
  icon,
  onPress,
}: ReportRowProps) {
  // Without a handler the row is a plain View and does not react to touch. The value and its
  // divider come and go together, so an empty value leaves the label at the start of the row.
  const Container = onPress ? BoxTouchable : View;
  return (
    <Container onPress={onPress} style={[styles.row, topBorder && SharedStyles.topBorder]}>
      {!!value && (
        <>
          <TextDefault type="t5" style={styles.value}>
            {value}
          </TextDefault>
          <View style={styles.divider} />
        </>
      )}
      <TextDefault type="t2" numberOfLines={1} style={styles.label}>
        {replaceContractName(label, appStore.currentLanguage)}
      </TextDefault>
      {icon}
    </Container>
  );
});

export const ReportRowContainer = ({ topBorder, children }: PropsWithChildren<Bordered>) => (
  <View style={[styles.row, styles.spread, topBorder && SharedStyles.topBorder]}>{children}</View>
);

interface ReportFigureRowProps extends Bordered {
  label: string;
  value: string;
  valueColor: string;
}

/**
 * The amount arrives already formatted and its colour already chosen, because rounding can hide
 * the sign: 0.001 reads as zero, yet is coloured as a gain in ReportTaxBox.
 */
export const ReportFigureRow = ({ label, value, valueColor, topBorder }: ReportFigureRowProps) => (
  <ReportRowContainer topBorder={topBorder}>
    <TextDefault type="t2" style={styles.label}>
      {label}
    </TextDefault>
    <TextDefault type="h6" color={valueColor}>
      {value}
    </TextDefault>
  </ReportRowContainer>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.S8,
    paddingVertical: Spacing.S16,
    ...SharedStyles.bottomBorder,
  },
  spread: { justifyContent: 'space-between' },
  // Dates of one list are equally wide, so that the labels line up.
  value: { fontVariant: ['tabular-nums'] },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: Colors.border },
  label: { flex: 1 },
});
