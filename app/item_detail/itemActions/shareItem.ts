/*
 * Opens the share sheet for an item and returns its outcome, with 'failed' standing for an error.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { defaultLogger } from '@/core/logging/logger';
import { trackItemShared } from '@/core/reporting/analytics';
import { capitalize } from '@/core/texts/textHelpers';
import { openShareSheet, type ShareOutcome } from '@/platform/shareSheet';

/** Never rejects. Components share through `useItemActions`, which also tells the user about a copied link. */
export const shareItem = async (item: ItemPropType, locale: string): Promise<ShareOutcome | 'failed'> => {
  // The await matters: with a bare return, a rejection would bypass the catch, and the tracking
  // would run before the sheet had finished.
  try {
    return await openShareSheet({
      title: capitalize(item.name),
      subject: item.name,
      message: item.getShareText(locale),
      link: item.getShareLink(locale),
      imageURL: item.coverImage,
    });
  } catch (error) {
    defaultLogger.log('The share sheet did not open', error);
    return 'failed';
  } finally {
    // Runs on success and failure alike, so failed attempts are tracked too.
    trackItemShared(item);
  }
};
