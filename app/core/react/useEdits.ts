import { type SetStateAction, useCallback, useState } from 'react';

import { isDeepEqual } from '../collections/isDeepEqual';
import { mergeChanges } from '../collections/mergeChanges';

/**
 * Holds the values of a form that edits `record`. What the person hasn't changed follows the record, which may be read
 * again while the form is open. Nothing that was changed elsewhere then counts as a change of the form's.
 */
export const useEdits = <Values extends object>(
  record: Values,
  merge: (base: Values, edited: Values, latest: Values) => Values = mergeChanges,
) => {
  const [state, setState] = useState({ record, values: record });
  if (!isDeepEqual(record, state.record))
    setState({ record, values: merge(state.record, state.values, record) });

  const setValues = useCallback(
    (update: SetStateAction<Values>) =>
      setState((old) => ({ ...old, values: typeof update === 'function' ? update(old.values) : update })),
    [],
  );
  const reset = useCallback(() => setState((old) => ({ ...old, values: old.record })), []);
  const over = (latest: Values) => merge(state.record, state.values, latest);

  return {
    /** It keeps its identity while it stays equal. */
    record: state.record,
    values: state.values,
    setValues,
    /** Takes the changes back, also once they are saved. */
    reset,
    /** Returns the values as they would be over another version of the record. */
    over,
    hasChanges: !isDeepEqual(over(state.record), state.record),
  };
};
