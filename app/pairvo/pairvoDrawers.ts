/*
 * Opens the menu drawer with the options that fit a match, a message or a conversation. Each
 * exported function pairs option names with handlers, and `openDrawer` adds icon and translated
 * text.
 */
import type { Thunk } from '@/core/store/actions';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import { openMenuDrawer } from '@/screen/drawer/drawerActions';

/**
 * The names are also the ends of the text keys, as in `pairvo.drawer_options.cancel_request`, so a
 * new option needs both an icon here and a text.
 */
const ICONS = {
  cancel_request: 'trash',
  unmatch_request: 'trash',
  delete_message: 'trash',
  clear_chat_history: 'trash',
  block_request: 'block',
  unblock_request: 'block',
};

type OnPress = () => unknown;

/** An option without a handler is left out. */
const openDrawer =
  (...options: [keyof typeof ICONS, OnPress | undefined][]): Thunk<void, LocaleState> =>
  (dispatch, getState) => {
    const t = translatorFor(getCurrentLocale(getState()));
    const entries = options
      .filter(([, onPress]) => onPress)
      .map(([name, onPress]) => ({
        icon: ICONS[name],
        text: t(`pairvo.drawer_options.${name}`),
        onPress,
        closeOnActionCompleted: true,
      }));
    // If no option has a handler, no empty drawer opens.
    if (entries.length > 0) dispatch(openMenuDrawer(entries));
  };

export const openDrawerPairvoRequested = (onPress: OnPress) => openDrawer(['cancel_request', onPress]);
export const openDrawerPairvoMatched = (onPress: OnPress) => openDrawer(['unmatch_request', onPress]);
export const openDrawerPairvoMore = (onPress: OnPress) => openDrawer(['block_request', onPress]);
export const openDrawerForMessage = (onPress: OnPress) => openDrawer(['delete_message', onPress]);

/**
 * With only `onClear` and `onUnblock` given, the drawer shows those two in this order and leaves
 * out blocking.
 */
export const openDrawerForMoreBtnConversation = (onClear?: OnPress, onBlock?: OnPress, onUnblock?: OnPress) =>
  openDrawer(['clear_chat_history', onClear], ['block_request', onBlock], ['unblock_request', onUnblock]);
