import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import { alert } from '@/platform/alert';
import { geolocation } from '@/platform/geolocation';

/** Rejects when the user denies the permission. */
export const requestLocationPermission = async () => {
  if (!(await geolocation.requestPermission())) throw new Error('The user refused to give the location');
};

/** Resolves to true when the user agrees to switch the location services on. */
const askToSwitchOn = (locale: string) =>
  new Promise<boolean>((resolve) => {
    const t = translatorFor(locale);
    alert(
      t('enable_location_dialog_message'),
      undefined,
      [
        { text: t('general_text_cancel'), style: 'cancel', onPress: () => resolve(false) },
        { text: t('general_text_settings'), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });

/** Rejects when the location services stay off. Without `showDialog` the user isn't asked to switch them on. */
export const checkLocationEnabled = async (locale = fallbackLanguage, showDialog = true) => {
  if (await geolocation.checkServicesEnabled()) return;
  const isOn =
    showDialog && (await askToSwitchOn(locale)) && (await geolocation.checkServicesEnabled({ showDialog }));
  if (!isOn) throw new Error('The location services are off');
};
