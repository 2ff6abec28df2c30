/*
 * Puts the calculator on a padded screen of its own and gives that screen a translated title.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import { CalculatorContent } from './CalculatorContent';

export function CalculatorScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // A layout effect runs before painting, so the header doesn't show another title first. With `t`
  // as a dependency, a new translation function sets the title again.
  useLayoutEffect(() => navigation.setOptions({ title: t('calculator') }), [navigation, t]);
  return (
    <ScreenWithBlur>
      <PaddingHorizontal style={{ paddingVertical: Spacing.S24 }}>
        <CalculatorContent />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
}
