import { ApiClient } from '../http/ApiClient';
import { isOutage } from '../http/ApiResponse';
import { userInformationURL } from '../http/apiURLs';

/**
 * Asks for something that only the server itself can answer, and no cache in between. Any answer will do, so this
 * client sends no token and gets a refusal.
 */
export const canReachServer = () =>
  new ApiClient().get(userInformationURL).then(
    () => true,
    (failure: unknown) => !isOutage(failure),
  );
