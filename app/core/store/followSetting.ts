import type { AnyAction } from './actions';
import { followChoice } from './followChoice';
import type { RecordKey } from './newerInStore';
import type { CreateSliceStorage } from './persistence/SliceStorage';
import { wholeSlice } from './persistence/wholeSlice';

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

const withoutServer = <Slice extends { onServer?: unknown }>({ onServer: _, ...choices }: Slice) =>
  choices as Slice;

/** Persists the choices alone. What the server had before the last ones is out of date at the next launch. */
export const settingsSlice = <Slice extends { onServer?: unknown }>(
  ...args: Parameters<CreateSliceStorage<Slice>>
): ReturnType<CreateSliceStorage<Slice>> => {
  const storage = wholeSlice<Slice>(...args);
  return {
    ...storage,
    read: async (text) => {
      const stored = await storage.read(text);
      return stored && withoutServer(stored);
    },
    change: (slice) => storage.change(withoutServer(slice)),
  };
};
