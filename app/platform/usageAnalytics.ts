import { type EventParameters, type FirebaseAnalytics, loadFirebaseAnalytics } from './firebaseAnalytics';
import { lazily } from './lazily';

const getService = lazily(loadFirebaseAnalytics);

/** Resolves when the service has taken the call, or can't: whoever counts uses must not disturb them. */
const withService = (call: (service: FirebaseAnalytics) => void | Promise<void>): Promise<void> =>
  getService()
    .then((service) => (service ? call(service) : undefined))
    .catch(() => undefined);

/** Does nothing where the build has no account at the service. */
export const usageAnalytics = {
  logEvent: (name: string, parameters?: EventParameters) =>
    withService((service) => service.logEvent(name, parameters)),
  /** Null when nobody is signed in. */
  setUserId: (id: string | null) => withService((service) => service.setUserId(id)),
};
