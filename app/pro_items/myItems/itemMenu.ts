/*
 * Builds the menu of an own item as plain data, where each entry pairs a text key with a function
 * that opens a screen. The item's kind and its publication decide which entries remain. Nothing
 * navigates until `open` is called, and the screens receive ids instead of the item itself.
 */
import type { NavigationProp } from '@react-navigation/native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { TextKey } from '@/localisation/Translate';
import type { RouteParams } from '@/screen/routes';

/**
 * Entries that apply to each item leave `isShown` out.
 */
type MenuEntry = { titleKey: TextKey; isShown?: boolean; open: () => void };

/** Lists the screens that the detail of an own item leads to, in display order. */
export const itemMenu = (item: ItemPropType, { navigate }: Pick<NavigationProp<RouteParams>, 'navigate'>) => {
  const { id: itemID, isAnEvent, isPublished } = item;
  const categoryID = item.category.map(({ id }) => id);
  const entries: MenuEntry[] = [
    {
      titleKey: 'item_detail_menu_basic_information_text',
      open: () => navigate('editBasicInformation', { itemID }),
    },
    {
      titleKey: 'item_detail_menu_events_date_text',
      isShown: isAnEvent,
      open: () => navigate('editEventDates', { itemID }),
    },
    { titleKey: 'item_detail_menu_address_text', open: () => navigate('editAddress', { itemID, isAnEvent }) },
    {
      titleKey: 'item_detail_menu_additional_information_text',
      open: () => navigate('additionalInformation', { itemID, categoryID }),
    },
    { titleKey: 'item_detail_menu_tags_text', open: () => navigate('editTags', { itemID, categoryID }) },
    {
      titleKey: 'item_detail_menu_notifications_text',
      isShown: isPublished,
      open: () => navigate('notifications', { itemID, isAnEvent }),
    },
    {
      titleKey: 'item_detail_menu_events_text',
      isShown: !isAnEvent,
      open: () => navigate('placeEvents', { itemID }),
    },
  ];
  // The default turns a missing `isShown` into true, while an explicit false hides the entry. A
  // published place gets six entries, without the dates; an unpublished event gets five, without
  // notifications and events.
  return entries.filter(({ isShown = true }) => isShown);
};
