/*
 * Renders the translated "more" text followed by a › sign. It handles no press itself; the row
 * around it does.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, TextStyle } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Colors } from '@core/constants/Colors';

export function ReadMore({ style }: { style?: StyleProp<TextStyle> }) {
  const { t } = useTranslation();
  return <TextDefault type="t2" color={Colors.textPrimary} style={style}>{`${t('more')} ›`}</TextDefault>;
}
