/*
 * Puts the shared answer form to use for the emoji feedback. The typed answer goes to the back end
 * with the question, the customer id and the emoji chosen earlier; on success the caller is told
 * first, then the event is counted.
 */
import { Analytics } from '@components/kit/analytics';
import { customers } from '@core/backend/customer/customerService';
import { appStore } from '@core/stores/appStore';
import { AnswerForm } from './AnswerForm';

interface SimpleFeedbackFormProps {
  /** Also goes out as the question that was answered. */
  placeholder: string;
  emojiResponse: string;
  onSuccess: () => void;
}

export const SimpleFeedbackForm = ({ placeholder, emojiResponse, onSuccess }: SimpleFeedbackFormProps) => (
  <AnswerForm
    question={placeholder}
    placeholder={placeholder}
    fieldHeight={88}
    send={(answer) =>
      customers.sendFeedbackWithEmoji(placeholder, answer, appStore.customerId, emojiResponse)
    }
    onSuccess={() => {
      onSuccess();
      Analytics.event('Feedback', 'sendSimple');
    }}
  />
);
