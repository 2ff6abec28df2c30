/*
 * Draws a sideways scrolling row of small buttons and tells the owner, who keeps the selection,
 * which one was pressed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { translateText } from '@core/language/translation';

interface ButtonRowProps {
  /** Text keys, in the order to show. */
  texts: readonly string[];
  /**
   * With a value that is not among the texts, no button is drawn as primary.
   */
  selectedText: string;
  onClick: (text: string) => void;
}

/**
 * The untranslated key is what is compared and passed on, so the keys must differ.
 */
export const ButtonRow = ({ texts, selectedText, onClick }: ButtonRowProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {texts.map((text) => (
      <UiButton
        key={text}
        size="small"
        type={text === selectedText ? 'primary' : 'secondary'}
        title={translateText(text)}
        onPress={() => onClick(text)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ row: { columnGap: Spacing.S8 } });
