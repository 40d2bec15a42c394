import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { getCarouselItems } from '@/catalogue/lists/getCarouselItems';

type Items = readonly ItemPropType[];

type Selection = {
  /** This item's pin is selected, and its card is the current one. */
  itemID: number;
  /** The carousel is built around the item whose pin was pressed. Swiping leaves it as it is. */
  centerItemID: number;
  carouselItems: Items;
};

/** The overlay has its own item, because it still has to close after the selection was dropped under it. */
export type Overlay = { itemID: number; phase: 'opening' | 'open' | 'closing' };

export type MapSelectionState = { items: Items; selection?: Selection; overlay?: Overlay };

export type MapSelectionEvent =
  /** `keepsCarousel` is for items that are sorted by distance, and so reorder while the person moves. */
  | { type: 'itemsChanged'; items: Items; keepsCarousel: boolean }
  | { type: 'pinPressed' | 'cardSnapped' | 'cardPressed'; itemID: number }
  | { type: 'selectionDropped' | 'backPressed' | 'transitionEnded' };

const findItem = (items: Items, itemID: number) => items.find(({ id }) => id === itemID);

const closeOverlay = (state: MapSelectionState): MapSelectionState =>
  state.overlay && state.overlay.phase !== 'closing'
    ? { ...state, overlay: { ...state.overlay, phase: 'closing' } }
    : state;

const dropSelection = (state: MapSelectionState): MapSelectionState =>
  state.selection ? closeOverlay({ ...state, selection: undefined }) : state;

/** A place may close, or a refresh leave it out, while somebody reads its card. Its pin goes then, but the card stays. */
const changeItems = (state: MapSelectionState, items: Items, keepsCarousel: boolean): MapSelectionState => {
  const { selection } = state;
  if (!selection || keepsCarousel) return { ...state, items };
  const { itemID, centerItemID } = selection;
  const kept = selection.carouselItems.filter(
    ({ id }) => (id === itemID || id === centerItemID) && !findItem(items, id),
  );
  const cards = [...items, ...kept];
  const centerItem = findItem(cards, centerItemID);
  if (!centerItem) return { ...state, items };
  const carouselItems = getCarouselItems({ items: cards }, { centerItem });
  return { ...state, items, selection: { ...selection, carouselItems } };
};

/** Decides which item is selected on the map, what the carousel holds, and whether the overlay shows. */
export const mapSelection = (state: MapSelectionState, event: MapSelectionEvent): MapSelectionState => {
  const { items, selection, overlay } = state;
  switch (event.type) {
    case 'itemsChanged':
      return changeItems(state, event.items, event.keepsCarousel);

    case 'pinPressed': {
      const { itemID } = event;
      const centerItem = findItem(items, itemID);
      if (overlay || !centerItem || itemID === selection?.itemID) return state;
      const carouselItems = getCarouselItems({ items }, { centerItem });
      return { items, selection: { itemID, centerItemID: itemID, carouselItems } };
    }

    case 'cardSnapped': {
      const { itemID } = event;
      if (overlay || !selection || itemID === selection.itemID) return state;
      return { items, selection: { ...selection, itemID } };
    }

    case 'cardPressed':
      if (overlay || event.itemID !== selection?.itemID) return state;
      return { ...state, overlay: { itemID: event.itemID, phase: 'opening' } };

    case 'selectionDropped':
      return dropSelection(state);

    case 'backPressed':
      return overlay ? closeOverlay(state) : dropSelection(state);

    case 'transitionEnded':
      if (overlay?.phase === 'opening') return { ...state, overlay: { ...overlay, phase: 'open' } };
      return overlay?.phase === 'closing' ? { items, selection } : state;
  }
};
