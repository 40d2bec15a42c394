import { useEffect, useEffectEvent, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import type { ActionResult } from '@/core/store/actions';
import { useSelector } from '@/core/store/useSelector';
import { useClock } from '@/core/time/useClock';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';

import { useActionCreators } from './useActionCreators';

type Outcome = { isGone?: boolean; failure?: unknown };

/** A reading that goes well renders nothing besides the changes of the record. */
const wellRead: Outcome = {};

/**
 * Reads the record of a screen again when the screen opens, behind what the store already has. `read` calls `onGone` when
 * the server no longer has the record, before its copy leaves the store. A banner then says so, and the screen closes.
 * Nothing is read while `key` is undefined.
 */
export const useLatestRecord = (
  key: number | string | undefined,
  read: (onGone: () => void) => Promise<ActionResult>,
) => {
  const { showError } = useActionCreators();
  const userID = useSelector(getCurrentUserID);
  const today = useClock(() => new Date().toDateString());
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState(wellRead);
  const startReading = useEffectEvent(read);

  // What a record holds may depend on who reads it and when: the opening hours begin with those of the day.
  useEffect(() => {
    if (key === undefined) return undefined;
    let isWanted = true;
    const settle = (settled: Outcome) => {
      if (!isWanted) return;
      isWanted = false;
      setOutcome(settled);
      if (settled.isGone) showError('item_not_available');
    };
    void startReading(() => settle({ isGone: true })).then(
      ({ error, stale, payload }) => !stale && settle(error ? { failure: payload } : wellRead),
    );
    return () => {
      isWanted = false;
    };
  }, [key, userID, today, attempt, showError]);

  const retry = () => {
    setOutcome(wellRead);
    setAttempt(attempt + 1);
  };
  useReconnect(retry, !!outcome.failure);

  return { ...outcome, retry };
};
