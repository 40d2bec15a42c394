export type EventParameters = Record<string, string | number | boolean | undefined>;

export type FirebaseAnalytics = {
  logEvent(name: string, parameters?: EventParameters): void | Promise<void>;
  setUserId(id: string | null): void | Promise<void>;
};

/** Null, and nothing loaded, where the build has no account at the service. */
export type LoadFirebaseAnalytics = () => Promise<FirebaseAnalytics | null>;

export declare const loadFirebaseAnalytics: LoadFirebaseAnalytics;
