import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { containerStyles } from '@/core/edition/layoutConstants';
import { kindOfItemType } from '@/core/itemKinds';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { useActionCreators } from '@/screen/useActionCreators';
import { useAddressRouteParam } from '@/screen/useAddressRouteParam';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { ItemFullInformationViewContainer } from '../components/ItemFullInformationViewContainer';

/** Shows the stored item, and fetches it when the store lacks it, as after a link. */
export const ItemFullInformation = () => {
  const { navigation, navigationParams, currentLocale } = useBaseScreen<'itemFullInformation'>();
  const { itemID, itemSlug, item: givenItem, activeTab, fromNotification, missingItemCb } = navigationParams;
  const { fetchItem, showFailure } = useActionCreators();
  const store = useStore<CatalogueState>();
  const storedItem = useSelector((state: CatalogueState) => getItem(state, { itemID, itemSlug }));
  const isDraft = !!givenItem && !givenItem.isPublished;
  const item = isDraft ? givenItem : (storedItem ?? givenItem);
  useAddressRouteParam(navigation, item?.isPublished ? item.getShareLink(currentLocale) : undefined);

  const requestItem = useEffectEvent(() => {
    const itemType = navigationParams.itemType ?? item?.itemType;
    const id = itemID === -1 ? undefined : itemID;
    if (!itemType || !(id || itemSlug)) return undefined;
    const lookup = { isAnEvent: kindOfItemType(itemType) === 'event', id, slug: itemSlug };
    return fetchItem(lookup, { inBackground: !!item });
  });

  const leaveIfMissing = useEffectEvent((failure?: unknown) => {
    // A response that can't be parsed counts as a success, so only the store knows whether the item has arrived.
    if (givenItem || getItem(store.getState(), { itemID, itemSlug })) return;
    navigation.pop();
    missingItemCb?.();
    showFailure(failure, 'item_not_available');
  });

  // Its owner may have changed an item since it was given or stored, and most lists have just loaded what they open.
  const isFromList = !givenItem && !itemSlug && !fromNotification;
  // A draft must stay out of the store.
  const needsFetch = !isDraft && (!isFromList || !storedItem || !!storedItem.incomplete);
  useEffect(() => {
    if (!needsFetch) return undefined;
    let isCurrent = true;
    void Promise.resolve(requestItem()).then((result) => {
      if (isCurrent) leaveIfMissing(result?.error && result.payload);
    });
    return () => {
      isCurrent = false;
    };
  }, [needsFetch, itemID, itemSlug]);

  if (!item) return <View style={containerStyles} />;
  return (
    <ItemFullInformationViewContainer
      itemID={item.id}
      item={item}
      initialActiveTab={activeTab}
      fromNotification={fromNotification}
    />
  );
};
