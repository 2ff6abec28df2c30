import { useEffect, useRef, useState } from 'react';
import { newestRun } from '@core/helpers/newestRun';
import type { ServiceResult } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';

interface Confirmable {
  /** Names the confirmation that completes the operation. */
  smsConfirmationId: string;
}

const startRun = newestRun();

/**
 * Sends the request that prepares an operation, which only the customer's code completes. Answers with the reply, or
 * with nothing when there is nothing to confirm. The id of any earlier operation is dropped first: nobody may
 * confirm with a code what they did not mean to.
 */
export async function prepareOperation<Reply extends Confirmable>(
  request: () => Promise<ServiceResult<Reply>>,
): Promise<Reply | undefined> {
  const isNewest = startRun();
  const { customerId } = appStore;
  appStore.smsConfirmationId = undefined;
  const { success, response } = await request();
  if (!success || !response?.smsConfirmationId) return undefined;
  // Another flow may have begun meanwhile, and needs its own.
  if (isNewest() && appStore.customerId === customerId) {
    appStore.smsConfirmationId ??= response.smsConfirmationId;
  }
  return response;
}

/** Prepares one operation when the view opens, and another on each `retry`. */
export function useConfirmedOperation<Reply extends Confirmable>(
  request: () => Promise<ServiceResult<Reply>>,
) {
  /** Absent while the request runs, null after a failure. */
  const [reply, setReply] = useState<Reply | null>();
  const isRunning = useRef(false);

  const prepare = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setReply(undefined);
    setReply((await prepareOperation(request)) ?? null);
    isRunning.current = false;
  };

  const prepareFirst = useRef(prepare);
  useEffect(() => void prepareFirst.current(), []);

  return {
    reply: reply ?? undefined,
    loading: reply === undefined,
    error: reply === null,
    retry: () => void prepare(),
    /** Call it before whatever confirms the operation: another flow may have replaced the stored id. */
    takeUp: () => {
      if (reply) appStore.smsConfirmationId = reply.smsConfirmationId;
    },
  };
}
