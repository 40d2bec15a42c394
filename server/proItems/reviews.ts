import type { Item } from '../catalogue/Item';
import { allItems, changeItem } from '../catalogue/items';
import { notify } from '../notifications/notifications';
import { slice, type World } from '../world/World';

/** The demo has no moderator, so every item is approved after this many milliseconds. */
const REVIEW_TIME = 10_000;

/** It maps the id of each item under review to the time at which the review ends. */
const reviews = slice<Record<string, number>>('reviews', () => ({}));

const approve = (world: World, item: Item, owner: string) => {
  changeItem(world, item, { status: 'approved' });
  const name = item.translations[0]?.name;
  notify(world, {
    receiver: owner,
    headings: { fr: 'Votre fiche est validée', en: 'Your item is approved' },
    contents: { fr: `${name} : il ne reste qu’à publier.`, en: `${name} is ready to be published.` },
    data: {
      notification_type: 'status_change',
      status: 'approved',
      item_id: item.id,
      item_type: item.item_type,
      item_slug: item.slug,
      imagePath: item.imagePaths[0],
    },
  });
};

/** The owner's lists call this too, because a restart of the server loses the timers. */
export const approveReviewedItems = (world: World) => {
  for (const [id, endsAt] of Object.entries(reviews(world))) {
    if (endsAt > world.now().getTime()) continue;
    delete reviews(world)[id];
    const item = allItems(world).find((one) => String(one.id) === id);
    // A test may have decided first.
    if (item?.status === 'in_review' && item.owner_id) approve(world, item, item.owner_id);
  }
};

export const startReview = (world: World, item: Item) => {
  reviews(world)[item.id] = world.now().getTime() + REVIEW_TIME;
  // A timer may fire a moment early.
  setTimeout(() => approveReviewedItems(world), REVIEW_TIME + 100).unref();
};
