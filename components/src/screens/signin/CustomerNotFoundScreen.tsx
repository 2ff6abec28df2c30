/*
 * Tells somebody that no customer data was found for them and offers one way on, the cross that
 * closes to the sign-in.
 */
import { useTranslation } from 'react-i18next';
import { ScreenWithPadding } from '@components/kit/screens';
import { Paragraph, TitleWithoutNav } from '@components/kit/text';
import { CloseToSignInButton } from '@components/screens/app/CloseButtons';

export function CustomerNotFoundScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithPadding>
      <TitleWithoutNav>{t('signin.customer-info-not-found')}</TitleWithoutNav>
      <Paragraph>{t('signin.not-yet-customer')}</Paragraph>
      <CloseToSignInButton absolute />
    </ScreenWithPadding>
  );
}
