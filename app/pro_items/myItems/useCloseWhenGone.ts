import { type NavigationState, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Closes a screen, with all that were opened from it, when its record leaves the store. The record may arrive late. */
export const useCloseWhenGone = (isInStore: boolean) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [wasInStore, setWasInStore] = useState(isInStore);
  if (isInStore && !wasInStore) setWasInStore(true);
  const isGone = wasInStore && !isInStore;

  useEffect(() => {
    if (!isGone) return;
    const closeFromHere = ({ routes }: Pick<NavigationState, 'routes'>) =>
      StackActions.pop(routes.length - routes.findIndex((route) => route.key === key));
    navigation.dispatch(closeFromHere);
  }, [isGone, navigation, key]);
};
