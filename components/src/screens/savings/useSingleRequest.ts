import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showAlert } from '@core/platform/alert';

/**
 * A request that changes something. It runs once for a press, however often the button is pressed meanwhile, and says
 * so when it fails.
 */
export function useSingleRequest(request: () => Promise<{ success: boolean }>, onSuccess: () => void) {
  const { t } = useTranslation();
  const isRunning = useRef(false);
  const [isSending, setSending] = useState(false);

  const send = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setSending(true);
    const { success } = await request();
    isRunning.current = false;
    setSending(false);
    if (success) onSuccess();
    else showAlert(t('validation.sent-error'), t('validation.error-apologize-part2'));
  };

  return { send: () => void send(), isSending };
}
