import { type NavigationState, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Closes a screen, with all that were opened from it, when its record leaves the store. The record may arrive late. */
export const useCloseWhenGone = (isInStore: boolean) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const wasInStore = useRef(false);

  useEffect(() => {
    if (isInStore) {
      wasInStore.current = true;
    } else if (wasInStore.current) {
      wasInStore.current = false;
      const closeFromHere = ({ routes }: Pick<NavigationState, 'routes'>) =>
        StackActions.pop(routes.length - routes.findIndex((route) => route.key === key));
      navigation.dispatch(closeFromHere);
    }
  }, [isInStore, navigation, key]);
};
