/*
 * Draws an icon that hands its address to OpenLink when pressed, together with the label
 * 'security-pdf'. The icon has no text, so the translated accessibility label is what a screen
 * reader can announce.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconExternalLink } from '@components/icons/IconExternalLink';
import { OpenLink } from '@components/kit/links';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface PdfButtonProps {
  url: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Of the icon alone; gray50 when left out.
   */
  color?: string;
}

/** Opens a document over the app. */
export function PdfButton({ url, style, color = Colors.gray50 }: PdfButtonProps) {
  const { t } = useTranslation();
  return (
    <UiTouchable
      accessibilityRole="link"
      accessibilityLabel={t('portfolio.pdf-link')}
      onPress={() => OpenLink(url, 'security-pdf')}
      style={style}
    >
      <IconExternalLink color={color} />
    </UiTouchable>
  );
}
