/*
 * Connects the item route to the item view. The route's parameters go to `useLatestItem`, whose
 * result decides between the placeholder, the full view and leaving the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAddressRouteParam } from '@/screen/useAddressRouteParam';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { ItemFullInformationViewContainer } from '../components/ItemFullInformationViewContainer';
import { ItemPlaceholder } from '../components/ItemPlaceholder';
import { useLatestItem } from '../useLatestItem';

/** Shows the latest version of an item. One that is gone leads back to the screen below. */
export const ItemFullInformation = () => {
  const { navigation, navigationParams, currentLocale } = useBaseScreen<'itemFullInformation'>();
  const { activeTab, fromNotification, missingItemCb } = navigationParams;
  const { item, isGone, failure, retry } = useLatestItem(navigationParams);
  // A draft or an item that hasn't arrived has no address to share.
  useAddressRouteParam(navigation, item?.isPublished ? item.getShareLink(currentLocale) : undefined);

  // Its photos may lie on top.
  useFocusEffect(
    useCallback(() => {
      // The effect runs only while this screen has focus, so `pop` can't close a gallery lying on
      // top instead. The callback comes after the pop and so starts from the screen below.
      if (!isGone) return;
      navigation.pop();
      missingItemCb?.();
    }, [isGone, navigation, missingItemCb]),
  );

  if (!item) return <ItemPlaceholder failure={failure} onRetry={retry} onBackPress={navigation.goBack} />;
  return (
    <ItemFullInformationViewContainer
      itemID={item.id}
      item={item}
      initialActiveTab={activeTab}
      fromNotification={fromNotification}
    />
  );
};
