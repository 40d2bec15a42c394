import type { CommonParams, RouteParams } from '@/screen/routes';

type Params = RouteParams['itemFullInformation'];
type Navigation = { navigate(name: 'itemFullInformation', params: Params): void };

/** Opens a place or an event. With the id -1, the screen loads it by the slug and type in `extra`. */
export const showItemFullInformation = (
  itemID: Params['itemID'],
  navigation?: Navigation | null,
  extra: Partial<Params> & CommonParams = {},
) => navigation?.navigate('itemFullInformation', { itemID, ...extra });
