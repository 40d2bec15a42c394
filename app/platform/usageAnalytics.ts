import { type EventParameters, type FirebaseAnalytics, loadFirebaseAnalytics } from './firebaseAnalytics';
import { lazily } from './lazily';

const getService = lazily(loadFirebaseAnalytics);

/** Never rejects, because a failure in analytics must not break the action that is being tracked. */
const withService = (call: (service: FirebaseAnalytics) => void | Promise<void>): Promise<void> =>
  getService()
    .then((service) => (service ? call(service) : undefined))
    .catch(() => undefined);

/** These do nothing when the build has no Firebase config. */
export const usageAnalytics = {
  logEvent: (name: string, parameters?: EventParameters) =>
    withService((service) => service.logEvent(name, parameters)),
  /** The id is null when nobody is signed in. */
  setUserId: (id: string | null) => withService((service) => service.setUserId(id)),
};
