export type EventParameters = Record<string, string | number | boolean | undefined>;

export type FirebaseAnalytics = {
  logEvent(name: string, parameters?: EventParameters): void | Promise<void>;
  setUserId(id: string | null): void | Promise<void>;
};

/** Resolves to null, without loading the SDK, when the build has no Firebase config. */
export type LoadFirebaseAnalytics = () => Promise<FirebaseAnalytics | null>;

export declare const loadFirebaseAnalytics: LoadFirebaseAnalytics;
