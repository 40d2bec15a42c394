import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { containerStyles } from '@/core/edition/layoutConstants';
import { kindOfItemType } from '@/core/itemKinds';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { useActionCreators } from '@/screen/connectScreen';
import { useAddressRouteParam } from '@/screen/useAddressRouteParam';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { ItemFullInformationView } from '../components/ItemFullInformationView';
import { missingItemText } from '../missingItemText';

/** Shows the stored item, or loads it: a link may name one that the app has never met. */
export const ItemFullInformation = () => {
  const { navigation, navigationParams, currentLocale, t, goBack } = useBaseScreen<'itemFullInformation'>();
  const { itemID, itemType, itemSlug, missingItemCb } = navigationParams;
  const { fetchItem, showErrorMessage } = useActionCreators();
  const store = useStore<CatalogueState>();
  const item = useSelector((state: CatalogueState) => getItem(state, { itemID, itemSlug }));
  const currentUser = useSelector(getCurrentUser);
  useAddressRouteParam(navigation, item?.getShareLink(currentLocale));

  const leaveWithoutItem = useEffectEvent((failure?: unknown) => {
    navigation.pop();
    missingItemCb?.();
    showErrorMessage(t('error_banner_text_title'), t(missingItemText(failure)));
  });

  const isWhole = item && !item.incomplete;
  useEffect(() => {
    if (isWhole) return undefined;
    let isOpen = true;
    const load = async () => {
      const id = itemID === -1 ? undefined : itemID;
      const canBeFound = itemType && (id || itemSlug);
      const result = canBeFound
        ? await fetchItem({ isAnEvent: kindOfItemType(itemType) === 'event', id, slug: itemSlug })
        : undefined;
      // The server may answer with something that can't be shown: only the store knows.
      const isThere = getItem(store.getState(), { itemID, itemSlug });
      if (isOpen && !isThere) leaveWithoutItem(result?.error && result.payload);
    };
    void load();
    return () => {
      isOpen = false;
    };
  }, [isWhole, itemID, itemType, itemSlug, fetchItem, store]);

  if (!item) return <View style={containerStyles} />;
  return <ItemFullInformationView item={item} currentUser={currentUser} onGoBackPressed={goBack} />;
};
