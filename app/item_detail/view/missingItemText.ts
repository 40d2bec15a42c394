import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { TextKey } from '@/localisation/Translate';

/** Explains why an item is missing, based on its request's error, if any. */
export const missingItemText = (failure?: unknown): TextKey =>
  ifIsNetworkRequestFailedError(failure) ? 'general_errors_no_connection' : 'item_not_available';
