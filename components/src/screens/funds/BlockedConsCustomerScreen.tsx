/*
 * Tells a blocked customer by title, picture and text that ordering has to wait, and offers one
 * button that leads to the portfolio. Nothing here checks the block: whoever navigates to the
 * screen has already decided that. The button is a sibling of the blurred screen and not part of
 * its content, and the bottom padding of 128 leaves room for it.
 */
import { useTranslation } from 'react-i18next';
import { pictures } from '@assets/pictures';
import { ButtonAbsolute } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { IntroImage } from '@components/kit/statusViews';
import { TextMedium, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { useNavigation } from '@core/navigation/navigationService';

/**
 * Stands apart from the screen so that it can be drawn without the button and the customerStep
 * wrapper. It brings no side padding; the parent has to give it.
 */
export function BlockedCustomerContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('fundsSection.blocked-customer-title')}</Title>
      <IntroImage image={pictures.questionContract} />
      <TextMedium style={{ textAlign: 'center', marginTop: Spacing.S24 }}>
        {t('fundsSection.blocked-customer-text')}
      </TextMedium>
    </>
  );
}

/** Why no fund order can be placed now. */
export const BlockedConsCustomerScreen = customerStep(function BlockedConsCustomer() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <>
      <ScreenWithBlur>
        <PaddingHorizontal style={{ paddingBottom: 128 }}>
          <BlockedCustomerContent />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <ButtonAbsolute title={t('button.move-frontpage')} onPress={() => navigate(ROUTE_PORTFOLIO)} />
    </>
  );
});
