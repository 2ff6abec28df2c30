/*
 * Offers a document as a text link with a button beside it, both for the same address. Without an
 * address it draws nothing, so callers can pass undefined and need no check of their own.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { OpenLink } from '@components/kit/links';
import { TextDefault } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { PdfButton } from '../PdfButton';

interface PdfLinkProps {
  /** Without a document there is no link. */
  pdfUrl?: string;
  /**
   * Applies to the row around text and button; the text itself is changed through `color` and
   * `fontSize`.
   */
  style?: StyleProp<ViewStyle>;
  color?: string;
  fontSize?: number;
}

export function PdfLink({ pdfUrl, style, color = Colors.gray70, fontSize = FontSize.S12 }: PdfLinkProps) {
  // Has to stay above the early return: hooks must run in the same order whether or not there is
  // an address.
  const { t } = useTranslation();
  // An empty address counts as none.
  if (!pdfUrl) return null;
  return (
    <FlexRow style={[styles.link, style]}>
      <UiTouchable accessibilityRole="link" onPress={() => OpenLink(pdfUrl, 'report-pdf')}>
        <TextDefault type="t3" color={color} style={[styles.text, { fontSize }]}>
          {t('portfolio.pdf-link')}
        </TextDefault>
      </UiTouchable>
      <PdfButton url={pdfUrl} color={color} />
    </FlexRow>
  );
}

/**
 * The font size is not here because it comes from a prop and is laid over `text` at each render.
 */
const styles = StyleSheet.create({
  link: { alignItems: 'center' },
  text: { marginRight: Spacing.S8 },
});
