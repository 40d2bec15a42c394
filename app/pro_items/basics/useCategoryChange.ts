import { useEffect, useState } from 'react';

type IDs = readonly number[];

/** The warning waits this long, so that the user sees the tick first. */
const WARNING_DELAY = 900;

/** Holds the categories of an edited item, and warns that changing them removes the item's sections. */
export const useCategoryChange = (savedIDs: IDs) => {
  const [{ ids, beforeToggle }, setSelection] = useState<{ ids: IDs; beforeToggle?: IDs }>({ ids: savedIDs });
  const [isWarning, setIsWarning] = useState(false);
  const hasChanged = ids.length !== savedIDs.length || savedIDs.some((id) => !ids.includes(id));

  useEffect(() => {
    if (!hasChanged || !beforeToggle) return;
    const timer = setTimeout(() => setIsWarning(true), WARNING_DELAY);
    return () => clearTimeout(timer);
  }, [hasChanged, beforeToggle]);

  const closeWarning = (keptIDs: IDs) => {
    setSelection({ ids: keptIDs });
    setIsWarning(false);
  };

  return {
    ids,
    hasChanged,
    isWarning,
    change: (next: IDs) => setSelection({ ids: next, beforeToggle: ids }),
    confirm: () => closeWarning(ids),
    undoLastToggle: () => closeWarning(beforeToggle ?? ids),
  };
};
