/*
 * Sends feedback for a customer; the emoji variants only shape the message and then go through
 * `sendFeedback`.
 */
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { getIdentity } from '@core/storage/secureItems';

export const sendFeedback = (question: string, message: string, customerId: number, skipEmail = false) =>
  withErrorKind<{ value: boolean }>('sendFeedback', async () => {
    const identity = await getIdentity();
    const response = await api().customer.sendFeedback(identity, question, message, customerId, skipEmail);
    // Success is the back end's own verdict, not merely that the request went through.
    return { success: response.value, response };
  });

/**
 * The emoji's name goes before the text between colons, as in ":smile: Thanks".
 */
export const sendFeedbackWithEmoji = (question: string, message: string, customerId: number, emoji: string) =>
  sendFeedback(question, `:${emoji}: ${message}`, customerId);

export const sendEmoji = (emoji: string, customerId: number) => sendFeedback('', `:${emoji}:`, customerId);
