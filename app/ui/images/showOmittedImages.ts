import type { TextKey, Translate } from '@/localisation/Translate';
import { alert } from '@/platform/alert';

/** Tells how many of the picked photos are left out, and why. */
export const showOmittedImages = (t: Translate, count: number, reasonKey: TextKey) =>
  alert(t('photos_omitted_title', { count }), t(reasonKey));
