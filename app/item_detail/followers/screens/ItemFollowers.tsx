/*
 * Shows the followers of one item as a list below their total. The item's id and type come from
 * the navigation params, useFollowers loads the pages and supplies the list's props, and toRow
 * turns each follower into a cell. The header holds a close button and, when the item's id is
 * known, a check-in button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { navigateToUserProfile } from '@/screen/navigation/navigateToUserProfile';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import type { CellDataPropType } from '@/ui/cells/CellDataPropType';
import { UsersList } from '@/ui/cells/UsersList';
import { Typography } from '@/ui/text/Typography';

import { CheckInNavBarButtonContainer } from '../../checkIn/components/CheckInNavBarButtonContainer';
import { useStoredItem } from '../../itemActions/useStoredItem';
import type { Follower } from '../Follower';
import type { FollowersState } from '../followersReducers';
import { getTotalFollowers } from '../followersSelectors';
import { useFollowers } from '../useFollowers';

/**
 * Spread into the row of a follower who has an active check-in at this item.
 */
const checkedInMarker = {
  trailingIcon: 'marker2',
  // A brighter green would be unreadable at the label's size.
  trailingIconNativeColor: 'rgb(10, 130, 22)',
  trailingIconText: 'Now',
};

export const ItemFollowers = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'itemFollowers'>();
  const { itemID, itemType } = navigationParams;
  const { fetchUserCheckedInVenue } = useActionCreators();
  const currentUserID = useSelector(getCurrentUserID);
  const { followers, listProps } = useFollowers(itemID, itemType);
  // The stored item may be absent, in which case the total shows 0 until the followers have
  // loaded.
  const item = useStoredItem(itemID);
  const loadedTotal = useSelector((state: FollowersState) => getTotalFollowers(state, { itemID }));
  // The item knows the number before its followers have loaded.
  const total = loadedTotal || (item?.followersCount ?? 0);

  // Runs when the screen opens and again when the user changes, for instance after a login.
  // Signed-out users are skipped, and void marks the result as deliberately not awaited.
  useEffect(() => {
    if (currentUserID) void fetchUserCheckedInVenue();
  }, [currentUserID, fetchUserCheckedInVenue]);

  const toRow = (follower: Follower): CellDataPropType => {
    const { id, fullName, avatar, username } = follower;
    // Opening a profile takes a signed-in user. Their own row and rows with the username
    // 'anonymous' get no onPress.
    const canBeOpened = currentUserID !== null && id !== currentUserID && username !== 'anonymous';
    // Spreading false adds no fields, so a follower who is not checked in here gets a row without
    // the marker. A null or missing avatar is replaced by 'user'.
    return {
      id,
      title: fullName,
      image: avatar ?? 'user',
      onPress: canBeOpened ? () => navigateToUserProfile(id, false, null, navigation) : undefined,
      ...(follower.isCheckedInOn(itemID) && checkedInMarker),
    };
  };

  return (
    <View style={containerStyles}>
      <View style={styles.total}>
        <Typography variant="headline">{t('followers_modal_total_count', { count: total })}</Typography>
      </View>
      <UsersList usersData={followers.map(toRow)} {...listProps} separator />
    </View>
  );
};

// The options are built from the route, outside the component, so they cannot use its hooks or
// state and read the item's id from the params again.
ItemFollowers.navigationOptions = createLocalizedNavigationOptions<'itemFollowers'>(
  ({ route: { params } }, t) => ({
    title: t('followers_modal_title'),
    headerLeft: () => <HeaderCloseButton />,
    // Without params the expression is undefined, and the right side of the header stays empty.
    headerRight: () => params?.itemID && <CheckInNavBarButtonContainer itemID={params.itemID} />,
  }),
);

const styles = StyleSheet.create({
  total: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: 4,
    borderColor: nativeColor('grey-light'),
    backgroundColor: nativeColor('grey-extra-light-buttons'),
  },
});
