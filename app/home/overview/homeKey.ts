import { NavigationService } from '@/screen/navigation/NavigationService';

let homeKey = '';

/** Returns the key of the home screen's route, which is empty until it has mounted. */
export const getHomeKey = () => homeKey;

export const setHomeKey = (key: string) => {
  homeKey = key;
};

/** The home screen fetches its items again, at once or when it next has the focus. */
export const refreshHome = () => NavigationService.setParamsOf(getHomeKey(), { updateItems: true });
