import type { AnyAction } from './actions';
import { followChoice } from './followChoice';
import type { RecordKey } from './newerInStore';

export type Settings<Values> = Values & {
  /** These are the values that the server has, for settings that the person has changed since the last fetch. */
  onServer?: Partial<Values>;
};

/** Follows one of several settings, as `followChoice` does. */
export const followSetting = <Values, Name extends keyof Values>(
  settings: Settings<Values>,
  action: AnyAction,
  name: Name,
  chosen: Values[Name],
  key: RecordKey,
): Settings<Values> => {
  const value: Values[Name] = settings[name];
  const { shown, stored } = followChoice(
    { shown: value, stored: settings.onServer?.[name] ?? value },
    action,
    chosen,
    key,
  );
  return { ...settings, [name]: shown, onServer: { ...settings.onServer, [name]: stored } };
};
