/*
 * Blocks the way with an explanation, the customer service contacts and one button that leads to
 * the portfolio. The code makes no check of its own for a pending order, so the decision to show
 * it lies with whoever navigates here. It neither reads nor changes the withdrawal, and closing it
 * is plain navigation.
 */
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { CustomerServiceContact } from '@components/kit/customerServiceContact';
import { Screen } from '@components/kit/screens';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, TextBold, TextDefault, Title } from '@components/kit/text';
import { ContactCustomerServiceButtons } from '@components/screens/app/ContactCustomerServiceButtons';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { nonBreakingSpaces } from '@core/helpers/formatNumbers';
import { useNavigation } from '@core/navigation/navigationService';

/**
 * The number sits inside the outer text, so it flows on in the same sentence and only it is bold.
 * Its spaces are made non-breaking because a phone number split over two lines is hard to read.
 */
function ContactCustomerService() {
  const { t } = useTranslation();
  return (
    <>
      <TextDefault style={{ lineHeight: 22, marginBottom: 22 }}>
        {`${t('customerService.open')} `}
        <TextBold>{nonBreakingSpaces(CustomerServiceContact.phoneNumber)}</TextBold>.
      </TextDefault>
      <ContactCustomerServiceButtons buttonType="secondary" />
    </>
  );
}

/** Stands in the way of a new withdrawal while another one is being processed. */
export const ExistingOrderScreen = customerStep(function ExistingOrder() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <Screen>
      <QuestionContainer withNextButton>
        <Title style={{ marginTop: 100, textAlign: 'center' }}>{t('invest.assignment-in-process')}</Title>
        <Paragraph>{t('invest.cant-create-assignment')}</Paragraph>
        <ContactCustomerService />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.close')} onPress={() => navigate(ROUTE_PORTFOLIO)} />
    </Screen>
  );
});
