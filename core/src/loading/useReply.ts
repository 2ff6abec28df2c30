import { useEffect, useRef, useState } from 'react';
import { ErrorCode } from '@core/http/serviceResult';

/** Names whatever a reply belongs to: the customer, the language, a ticker. */
type ReplyKey = string | number;

interface Outcome<Reply> {
  key: ReplyKey;
  attempt: number;
  reply?: Reply;
  error: boolean;
}

/**
 * Loads the one reply that a view shows: at once, when `key` changes, and on `retry`. Without a key nothing is asked
 * for yet. `load` raises its failures. Only the newest load counts, and nothing of a former key ever shows; a failed
 * retry keeps what the same key has brought before.
 */
export function useReply<Reply>(key: ReplyKey | undefined, load: () => Promise<Reply>) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome<Reply>>();
  // An effect event would not do: in a memoised component, and every observer is one, it keeps its first function.
  const newestLoad = useRef(load);
  useEffect(() => {
    newestLoad.current = load;
  });

  useEffect(() => {
    if (key === undefined) return;
    let isNewest = true;
    const fail = (reason: unknown) => {
      // A cancelled request has a successor, whose end is waited for.
      if (!isNewest || reason === ErrorCode.ABORTERROR) return;
      setOutcome((former) => ({
        key,
        attempt,
        reply: former?.key === key ? former.reply : undefined,
        error: true,
      }));
    };
    newestLoad.current().then((reply) => isNewest && setOutcome({ key, attempt, reply, error: false }), fail);
    return () => {
      isNewest = false;
    };
  }, [key, attempt]);

  const current = outcome?.key === key ? outcome : undefined;
  const isSettled = current?.attempt === attempt;
  return {
    reply: current?.reply,
    loading: !isSettled,
    error: isSettled && current.error,
    /** Unlike `error` it stays during a retry, until a load succeeds. */
    hasFailed: current?.error ?? false,
    retry: () => setAttempt((last) => last + 1),
  };
}
