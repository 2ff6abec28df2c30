import { TextDefault } from '@components/kit/text';
import { TransactionRowContainerMobile } from './TransactionRowContainer';

interface TwoLineRowProps {
  /** What stands above the text, in small letters. Empty ones are left out. */
  details: readonly string[];
  text: string;
  onPress: () => void;
}

export const TwoLineRow = ({ details, text, onPress }: TwoLineRowProps) => (
  <TransactionRowContainerMobile onPress={onPress}>
    <TextDefault type="t5">{details.filter(Boolean).join(' | ')}</TextDefault>
    <TextDefault type="t2">{text}</TextDefault>
  </TransactionRowContainerMobile>
);
