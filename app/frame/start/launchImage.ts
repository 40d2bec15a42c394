import { settings } from '@/core/settings';
import { keyValueStore } from '@/platform/keyValueStore';
import { lazily } from '@/platform/lazily';

const STORAGE_KEY = 'dynamicSplash';

type Configuration = { key: string; value: string };

/** Resolves to the URL of the server's launch image, if an earlier launch has stored one. */
export const readLaunchImage = lazily(() => keyValueStore.getItem(STORAGE_KEY).catch(() => null));

/** Stores the URL of the server's launch image for the next launch. */
export const refreshLaunchImage = async () => {
  try {
    const response = await fetch(`${settings.BASE_URL}system/app-configurations`);
    const { data }: { data: Configuration[] } = await response.json();
    const image = data.find(({ key }) => key === 'app_launch_image');
    if (image) await keyValueStore.setItem(STORAGE_KEY, image.value);
  } catch {
    // The stored URL stays in use, and the next launch tries again.
  }
};
