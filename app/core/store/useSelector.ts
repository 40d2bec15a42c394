import { useSelector as useAnySelector } from 'react-redux';

import type { InStore } from './AppState';

/** React-Redux's own hook also accepts a selector for a state that the store doesn't have. */
export const useSelector = <State, Selected>(
  selector: ((state: State) => Selected) & InStore<State>,
  isEqual?: (a: Selected, b: Selected) => boolean,
): Selected => useAnySelector(selector, isEqual);
