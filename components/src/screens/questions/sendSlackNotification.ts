import { sendFeedback } from '@core/backend/customer/feedbackService';
import { questionStore } from '@core/stores/questionStore';

/**
 * Tells customer service why a person has to look at the answers, once for each reason. Nobody waits for the reply.
 * Without a customer there is nobody to tell about, and the reason stays.
 */
export function sendSlackNotification() {
  const { questionMode, furtherClarificationReason, customerMaybe } = questionStore;
  if (!furtherClarificationReason || !customerMaybe) return;
  const subject = questionMode === 'onboarding' ? 'Uusi asiakas' : 'Perustiedot';
  const message = `${subject}: ${furtherClarificationReason}`;
  void sendFeedback('Lisäselvityspyyntö', message, customerMaybe.customerId, true);
  questionStore.setFurtherClarificationReason('');
}
