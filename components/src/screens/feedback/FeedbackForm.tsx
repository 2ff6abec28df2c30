/*
 * Sets a question, with or without a title, above the answer form and supplies the sending that
 * the form leaves open.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { Paragraph, Title } from '@components/kit/text';
import { customers } from '@core/backend/customer/customerService';
import { appStore } from '@core/stores/appStore';
import { AnswerForm } from './AnswerForm';

interface FeedbackFormProps {
  question: string;
  onSuccess: () => void;
  /** Stands in the middle of a wide page. */
  isLarge?: boolean;
  hideTitle?: boolean;
  formStyle?: StyleProp<ViewStyle>;
}

/**
 * The question is shown, read out as the field's label and sent along with the answer, so all
 * three stay the same. The customer id is read from the store at the time of sending, not when the
 * form is drawn.
 */
export function FeedbackForm({ question, onSuccess, isLarge, hideTitle, formStyle }: FeedbackFormProps) {
  const { t } = useTranslation();
  return (
    <View style={formStyle}>
      {!hideTitle && <Title>{t('feedback.title')}</Title>}
      <Paragraph style={{ textAlign: isLarge ? 'center' : 'left' }}>{question}</Paragraph>
      <AnswerForm
        question={question}
        fieldHeight={150}
        buttonStyle={isLarge && styles.centredButton}
        send={(answer) => customers.sendFeedback(question, answer, appStore.customerId)}
        onSuccess={() => {
          // Failed attempts do not get here and are not counted. The event goes out before the
          // caller moves on.
          Analytics.event('Feedback', 'send');
          onSuccess();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centredButton: { alignSelf: 'center', width: '100%', maxWidth: 200 },
});
