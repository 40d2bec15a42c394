import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { TextKey } from '@/localisation/Translate';

/** Why there is no item to show, by what its request failed with, if it did. */
export const missingItemText = (failure?: unknown): TextKey =>
  ifIsNetworkRequestFailedError(failure) ? 'general_errors_no_connection' : 'item_not_available';
