/*
 * Lays out a label and its value on one bordered line, choosing the wrapper by whether the value
 * is a React element.
 */
import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles } from '@components/kit/tokens';

interface TransactionRowProps {
  label: string;
  /**
   * A text is put into a text component, as React Native demands; an element brings its own
   * styling and gets no width limit.
   */
  value?: ReactNode;
  hideBorder?: boolean;
}

/** One line of a detail: what it is on the left, its value on the right. */
export const TransactionRow = ({ label, value, hideBorder }: TransactionRowProps) => (
  <FlexRow style={[styles.row, !hideBorder && SharedStyles.bottomBorder]}>
    <TextDefault type="t3" style={styles.half}>
      {label}
    </TextDefault>
    {isValidElement(value) ? (
      <View>{value}</View>
    ) : (
      <TextDefault type="h6" style={[styles.half, styles.value]}>
        {value}
      </TextDefault>
    )}
  </FlexRow>
);

/**
 * Half the line each at most, so a long label cannot push a text value out.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    paddingVertical: 18,
  },
  half: { maxWidth: '50%' },
  value: { textAlign: 'right' },
});
