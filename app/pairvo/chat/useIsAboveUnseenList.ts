import { useNavigationState, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/screen/routes';

/** Returns true when the chat list was mounted only to lie below this conversation, and has never been on screen. */
export const useIsAboveUnseenList = () => {
  const { key } = useRoute();
  return useNavigationState<RouteParams, boolean>(({ routes }) => {
    const below = routes[routes.findIndex((route) => route.key === key) - 1];
    return below?.name === 'myChats' && !(below.params as RouteParams['myChats'])?.wasSeen;
  });
};
