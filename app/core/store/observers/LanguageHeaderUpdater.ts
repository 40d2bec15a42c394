/*
 * Copies the selected locale into the API client's headers each time it changes after `start`.
 */
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { ApiClient } from '../../http/ApiClient';
import { type ObservedStore, StoreObserver } from './StoreObserver';

/** Keeps the Accept-Language header in sync with the user's locale. */
export class LanguageHeaderUpdater extends StoreObserver<LocaleState, string> {
  constructor(
    store: ObservedStore<LocaleState>,
    private readonly api: Pick<ApiClient, 'headers'>,
  ) {
    super(store);
  }

  protected select = getCurrentLocale;

  protected onChange(locale: string | null) {
    // Without a locale the header keeps its last value, so requests don't lose their language.
    if (locale) this.api.headers.language = locale;
  }
}
