import type { TextKey } from '@/localisation/Translate';

import { features } from '../features';
import type { RootState } from '../rootReducer';

const loaders = features.flatMap(({ loader }) => loader ?? []);

/** Returns null while no feature asks for the loader. */
export const getLoaderTextKey = (state: RootState): TextKey | null => {
  const reasons = loaders.map((loader) => loader(state));
  if (reasons.includes('saving')) return 'edit_account_saving_changes_text';
  return reasons.includes('loading') ? 'general_text_loading' : null;
};
