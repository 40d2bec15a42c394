import type { AnyAction } from './actions';
import { isNewerInStore, type RecordKey } from './newerInStore';

/** `stored` is what the server has, as far as its answers tell. */
type Choice<Value> = { shown: Value; stored: Value };

/** Follows a value that the person may choose again before the server has answered. The last choice stays visible. */
export const followChoice = <Value>(
  { shown, stored }: Choice<Value>,
  action: AnyAction,
  chosen: Value,
  key: RecordKey,
): Choice<Value> => {
  if (action.phase === 'start') return { shown: chosen, stored };
  const answered = action.phase === 'success' ? chosen : stored;
  return { shown: isNewerInStore(action, key) ? shown : answered, stored: answered };
};
