import { useEffect, useState } from 'react';

type IDs = readonly number[];

/** The warning waits this long, so that the user sees the tick first. */
const WARNING_DELAY = 900;

const differ = (a: IDs, b: IDs) => a.length !== b.length || a.some((id) => !b.includes(id));

/** Holds the categories of an edited item, and warns that changing them removes the item's sections. */
export const useCategoryChange = (savedIDs: IDs) => {
  const [ids, setIDs] = useState(savedIDs);
  // Cancelling returns to this selection, so that no change remains that the user hasn't confirmed.
  const [acceptedIDs, setAcceptedIDs] = useState(savedIDs);
  const [warning, setWarning] = useState<{ onConfirm?: () => void }>();
  const hasChanged = differ(ids, savedIDs);
  const needsWarning = hasChanged && differ(ids, acceptedIDs);

  useEffect(() => {
    if (!needsWarning || warning) return;
    const timer = setTimeout(() => setWarning({}), WARNING_DELAY);
    return () => clearTimeout(timer);
  }, [needsWarning, warning, ids]);

  return {
    ids,
    hasChanged,
    isWarning: !!warning,
    change(next: IDs) {
      setIDs(next);
      if (!differ(next, savedIDs)) setAcceptedIDs(next);
    },
    /** Shows a warning that is still due at once, and holds the action back until it is confirmed. */
    whenConfirmed: (action: () => void) => (needsWarning ? setWarning({ onConfirm: action }) : action()),
    confirm() {
      setAcceptedIDs(ids);
      setWarning(undefined);
      warning?.onConfirm?.();
    },
    cancel() {
      setIDs(acceptedIDs);
      setWarning(undefined);
    },
  };
};
