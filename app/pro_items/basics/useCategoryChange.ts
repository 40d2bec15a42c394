import { useEffect, useState } from 'react';

import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { useEdits } from '@/core/react/useEdits';

type IDs = readonly number[];

/** The warning waits this long, so that the user sees the tick first. */
const WARNING_DELAY = 900;

/** Cancelling returns to the accepted selection, so that no change remains that the user hasn't confirmed. */
const selectionsOf = (ids: IDs) => ({ selected: new Set(ids), accepted: new Set(ids) });

/** Holds the categories of an edited item, and warns that changing them removes the item's sections. */
export const useCategoryChange = (savedIDs: IDs) => {
  const { record, values, setValues, over } = useEdits(selectionsOf(savedIDs));
  const { selected, accepted } = values;
  const [warning, setWarning] = useState<{ onConfirm?: () => void }>();
  const hasChanged = !isDeepEqual(selected, record.selected);
  const needsWarning = hasChanged && !isDeepEqual(selected, accepted);

  useEffect(() => {
    if (!needsWarning || warning) return;
    const timer = setTimeout(() => setWarning({}), WARNING_DELAY);
    return () => clearTimeout(timer);
  }, [needsWarning, warning, selected]);

  return {
    ids: [...selected],
    hasChanged,
    isWarning: !!warning,
    /** Returns the selection with the changes made to another version of the saved one. */
    idsOver: (latestIDs: IDs) => [...over(selectionsOf(latestIDs)).selected],
    change(next: IDs) {
      const chosen = new Set(next);
      const isSaved = isDeepEqual(chosen, record.selected);
      setValues({ selected: chosen, accepted: isSaved ? chosen : accepted });
    },
    /** Shows a warning that is still due at once, and holds the action back until it is confirmed. */
    whenConfirmed: (action: () => void) => (needsWarning ? setWarning({ onConfirm: action }) : action()),
    confirm() {
      setValues({ selected, accepted: selected });
      setWarning(undefined);
      warning?.onConfirm?.();
    },
    cancel() {
      setValues({ selected: accepted, accepted });
      setWarning(undefined);
    },
  };
};
