import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { TitleLarge } from '@components/kit/text';
import { AuthenticationSection } from './AuthenticationSection';

export function ProfileScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur>
      <PaddingHorizontal>
        <TitleLarge>{t('menu.information')}</TitleLarge>
        <AuthenticationSection />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
}
