/*
 * Shows the terms above a single accept button, and leaves the accepting and its progress to the
 * parent through onAccept and isAccepting.
 */
import { useTranslation } from 'react-i18next';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { Paragraph, Title } from '@components/kit/text';
import { OrderStepButton } from './OrderStepPage';

interface ReportOrderTermsProps {
  onAccept: () => void;
  isAccepting: boolean;
}

/** What a customer has to accept before any report goes out by e-mail. */
export function ReportOrderTerms({ onAccept, isAccepting }: ReportOrderTermsProps) {
  const { t } = useTranslation();
  const ignoreSecondPress = useIgnoreSecondPress();
  const accept = () => {
    // Called before onAccept, so that the guard has run by the time the parent reacts, for
    // instance by replacing this view.
    ignoreSecondPress();
    onAccept();
  };
  return (
    <>
      <Title>{t('reportOrder.terms-title')}</Title>
      <Paragraph>{t('reportOrder.terms-accept')}</Paragraph>
      <Paragraph>{t('reportOrder.inform-email-change')}</Paragraph>
      <OrderStepButton title={t('button.accept-terms')} onPress={accept} loading={isAccepting} />
    </>
  );
}
