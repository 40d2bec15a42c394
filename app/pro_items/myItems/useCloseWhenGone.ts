import { type NavigationState, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Closes a screen, with all that were opened from it, when its record leaves the store. The record may arrive late, or
 * turn out to be gone without having been there.
 */
export const useCloseWhenGone = (isInStore: boolean, isKnownGone = false) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const wasInStore = useRef(false);
  const hasClosed = useRef(false);

  useEffect(() => {
    if (isInStore) {
      wasInStore.current = true;
    } else if (!hasClosed.current && (wasInStore.current || isKnownGone)) {
      hasClosed.current = true;
      const closeFromHere = ({ routes }: Pick<NavigationState, 'routes'>) =>
        StackActions.pop(routes.length - routes.findIndex((route) => route.key === key));
      navigation.dispatch(closeFromHere);
    }
  }, [isInStore, isKnownGone, navigation, key]);
};
