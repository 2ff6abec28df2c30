/*
 * Shows the chosen period as the head of a panel that opens and closes; the caller holds the open
 * state.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { profitFilterTranslateHelper } from '@components/kit/textHelpers';
import { Selector } from './Selector';
import { SelectorText } from './SelectorTitle';

interface DateSelectorProps {
  /** As `dateRangeTitle` gives it. */
  title: string;
  isOpen: boolean;
  onToggle: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function DateSelector({ title, ...selector }: DateSelectorProps) {
  const { t } = useTranslation();
  // One translated text serves as both label and visible title, so the two cannot differ.
  const text = profitFilterTranslateHelper(title, t);
  return (
    <Selector {...selector} isDateFilter label={text} titleComponent={<SelectorText>{text}</SelectorText>} />
  );
}
