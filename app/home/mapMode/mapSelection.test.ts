/*
 * Runs the map selection reducer through lists of events and compares the final state, written as
 * a short string, with the expected one. Small helpers build the events, and `after` folds them
 * over a state that starts with items 1 to 4 and no selection.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';

import { mapSelection, type MapSelectionEvent, type MapSelectionState } from './mapSelection';

/**
 * The cast lets an item consist of its ID alone.
 */
const itemsOf = (...ids: number[]) => ids.map((id) => ({ id }) as ItemPropType);

const pin = (itemID: number): MapSelectionEvent => ({ type: 'pinPressed', itemID });
const snap = (itemID: number): MapSelectionEvent => ({ type: 'cardSnapped', itemID });
const card = (itemID: number): MapSelectionEvent => ({ type: 'cardPressed', itemID });
/**
 * By default new items rebuild the carousel around its centre item. A case has to pass true to
 * leave the cards as they are.
 */
const items = (ids: number[], keepsCarousel = false): MapSelectionEvent => ({
  type: 'itemsChanged',
  items: itemsOf(...ids),
  keepsCarousel,
});
const drop: MapSelectionEvent = { type: 'selectionDropped' };
const back: MapSelectionEvent = { type: 'backPressed' };
const ended: MapSelectionEvent = { type: 'transitionEnded' };

const after = (events: MapSelectionEvent[]) =>
  events.reduce<MapSelectionState>(mapSelection, { items: itemsOf(1, 2, 3, 4) });

/** Lists the carousel with its current card in brackets, and then the overlay. */
const describeState = ({ selection, overlay }: MapSelectionState) =>
  [
    selection?.carouselItems.map(({ id }) => (id === selection.itemID ? `[${id}]` : id)).join(' ') ??
      'no cards',
    overlay && `${overlay.itemID} ${overlay.phase}`,
  ]
    .filter(Boolean)
    .join(', ');

/**
 * Selects item 2, presses its card and ends the transition, so a case that starts with these
 * events has the overlay in the "open" phase.
 */
const opened = [pin(2), card(2), ended];

// In "so does an open item", the new list holds only item 1, but card 2 is both current and
// centre, so it is kept and the carousel becomes "1 [2]". The last `ended` changes nothing,
// because the phase is already "open". In the case with two Backs, the second finds the overlay
// closing and leaves the state alone, so the selection survives.
test.each<[string, MapSelectionEvent[], string]>([
  ['a pin puts its item last in the carousel', [pin(2)], '4 3 1 [2]'],
  ['a swipe keeps the carousel', [pin(2), snap(1), snap(3)], '4 [3] 1 2'],
  ['another pin rebuilds it', [pin(2), snap(1), pin(4)], '3 2 1 [4]'],
  ['the selected pin changes nothing', [pin(2), snap(1), pin(1)], '4 3 [1] 2'],
  ['new items reach the carousel', [pin(2), snap(1), items([5, 1, 2])], '[1] 5 2'],
  ['items that follow the map leave the carousel in order', [pin(2), items([2, 4, 3, 1], true)], '4 3 1 [2]'],
  ['a card whose pin has gone stays', [pin(2), snap(1), items([3])], '[1] 3 2'],
  ['so does an open item', [...opened, items([1]), ended], '1 [2], 2 open'],
  ['only the current card opens', [pin(2), card(1)], '4 3 1 [2]'],
  ['a second press does not open the card again', [...opened, card(2)], '4 3 1 [2], 2 open'],
  ['the selection is fixed under the overlay', [pin(2), card(2), snap(1), pin(3)], '4 3 1 [2], 2 opening'],
  ['Back closes the overlay, even while it opens', [pin(2), card(2), back, back], '4 3 1 [2], 2 closing'],
  ['the same card is current after closing', [...opened, back, ended], '4 3 1 [2]'],
  ['a further Back drops the selection', [...opened, back, ended, back], 'no cards'],
  ['a selection that is dropped closes the overlay', [...opened, drop], 'no cards, 2 closing'],
])('%s', (_title, events, expected) => expect(describeState(after(events))).toBe(expected));
