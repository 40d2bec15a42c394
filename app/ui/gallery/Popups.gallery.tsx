/*
 * Builds a gallery page of popups, system dialogs, a drawer and a drop-down. The confirmation is
 * opened through a ref and stays in the tree, whereas the drawer is mounted only while a flag is
 * set. The popup's card is also shown by itself, so that its loading state can be seen without
 * opening anything. Where texts are translated, the locale or the translation function comes from
 * a hook and is passed down.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { Button } from '../buttons/Button';
import { BottomDrawer, type BottomDrawerHandle } from '../drawer/BottomDrawer';
import { showInfoDialog, showLoginDialog } from '../popups/alertDialogs';
import { ConfirmationPopup, type ConfirmationPopupHandle } from '../popups/ConfirmationPopup';
import { DropDown } from '../popups/DropDown';
import { PopupContent } from '../popups/PopupContent';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const column = { gap: 12 };
const doNothing = () => undefined;

/**
 * One flag drives both buttons: while loading, the first gets the loading state and the second is
 * disabled.
 */
const Card = ({ isLoading = false }) => {
  const { locale } = useTranslation();
  return (
    <View style={{ height: 380 }}>
      <PopupContent
        locale={locale}
        icon="check-in-error"
        textKey="cant_check_in_dialog_title"
        buttons={[
          {
            titleKey: 'general_text_confirm',
            type: 'filled',
            onPress: doNothing,
            loading: isLoading,
          },
          {
            titleKey: 'general_text_cancel',
            type: 'outlined',
            onPress: doNothing,
            disabled: isLoading,
          },
        ]}
      />
    </View>
  );
};

/**
 * The same flag sets the button layout and the extra label. Without it, altOkText is undefined.
 */
const Confirmation = ({ verticalButtons = false }) => {
  const { locale } = useTranslation();
  // The popup is opened by calling the handle, not by a prop, so it has to be rendered before the
  // button can work.
  const popup = useRef<ConfirmationPopupHandle>(null);
  return (
    <>
      <Button
        text={verticalButtons ? 'Open with three buttons' : 'Open'}
        onPress={() => popup.current?.open()}
      />
      <ConfirmationPopup
        ref={popup}
        locale={locale}
        icon="alert-success"
        textKey="delete_account_popup_confirmation"
        verticalButtons={verticalButtons}
        altOkText={verticalButtons ? 'general_text_allow' : undefined}
      />
    </>
  );
};

/**
 * The dialog functions are called from press handlers, where hooks cannot run, so the translation
 * function is fetched during rendering and passed as an argument.
 */
const Alerts = () => {
  const { t } = useTranslation();
  return (
    <View style={column}>
      <Button text="showLoginDialog" onPress={() => void showLoginDialog(t, 'unauthenticated_popup_title')} />
      <Button
        text="showInfoDialog"
        onPress={() =>
          showInfoDialog(
            t,
            'check_in_location_services_error_dialog_title',
            'check_in_location_services_error_dialog_body',
          )
        }
      />
    </View>
  );
};

/**
 * Closing takes two steps. The inner button asks the drawer to hide through its handle, and the
 * drawer is unmounted only when onClose resets the flag. Resetting the flag straight from the
 * button would remove the drawer at once, with no chance to play an exit.
 */
const Drawer = () => {
  const [isOpen, setIsOpen] = useState(false);
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <>
      <Button text="Open the drawer" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <BottomDrawer
          accessibilityLabel="Conditions"
          ref={drawer}
          onClose={() => setIsOpen(false)}
          style={{ padding: 24 }}
        >
          <Typography variant="title-3" align="center">
            Conditions
          </Typography>
          <Typography align="center">Des lieux et des événements près de vous.</Typography>
          <Button text="Hide" type="text" color="brand" onPress={() => drawer.current?.hide()} />
        </BottomDrawer>
      )}
    </>
  );
};

/**
 * The selection is a position in phases, so the order of the labels defines what the index means.
 * The description is computed from the same position: place 0 gives “3/07 - 5/07” and place 4
 * gives “7/07 - 9/07”.
 */
const Phases = () => {
  const [index, setIndex] = useState(0);
  const phases = ['Huitièmes de finale', 'Quarts de finale', 'Demi-finales', 'Troisième place', 'Finale'];
  return (
    <View style={{ height: 200 }}>
      <DropDown
        selectedIndex={index}
        data={phases.map((label, place) => ({
          label,
          description: `${3 + place}/07 - ${5 + place}/07`,
          // The choice is reported by the option itself, and its closure holds the place to store.
          onPress: () => setIndex(place),
        }))}
      >
        <Typography>The open list covers this text, which does not move.</Typography>
      </DropDown>
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Popups and drawers',
  states: [
    { name: 'Card of a popup', render: () => <Card /> },
    { name: 'Card of a popup, loading', render: () => <Card isLoading /> },
    {
      name: 'Confirmation',
      // The two popups have separate refs and so open independently.
      render: () => (
        <View style={column}>
          <Confirmation />
          <Confirmation verticalButtons />
        </View>
      ),
    },
    { name: 'System alerts', render: Alerts },
    { name: 'Bottom drawer', render: Drawer },
    { name: 'Drop-down', render: Phases },
  ],
};
