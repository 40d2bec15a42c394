import { settings } from '@/core/settings';
import { keyValueStore } from '@/platform/keyValueStore';

const STORAGE_KEY = 'dynamicSplash';

type Configuration = { key: string; value: string };

/** The address of the picture that the server chose for the start, as far as an earlier start has heard of it. */
export const readLaunchPicture = (): Promise<string | null> =>
  keyValueStore.getItem(STORAGE_KEY).catch(() => null);

/** Remembers the server's picture for the next start. A failure only leaves the present one in its place. */
export const renewLaunchPicture = async () => {
  try {
    const response = await fetch(`${settings.BASE_URL}system/app-configurations`);
    const { data }: { data: Configuration[] } = await response.json();
    const picture = data.find(({ key }) => key === 'app_launch_image');
    if (picture) await keyValueStore.setItem(STORAGE_KEY, picture.value);
  } catch {
    // The next start asks again.
  }
};
