import type { TextKey } from '@/localisation/Translate';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';

/** The default button on the right opens the chats. An editor puts its own there with `useSaveButton`. */
export const editorOptions = (titleKey: TextKey) =>
  createLocalizedNavigationOptions((_, t) => ({ title: t(titleKey), headerRight: () => null }));

export const modalEditorOptions = (titleKey: TextKey) =>
  createLocalizedNavigationOptions((_, t) => ({
    title: t(titleKey),
    headerLeft: () => <HeaderCloseButton />,
    headerRight: () => null,
  }));
