/*
 * Shows the first few followers of an item as overlapping avatars beside a pill with the total,
 * and opens the followers screen on a press. Avatars and total are read from the store, and
 * nothing is fetched here. Until a page has loaded there are no avatars, and the count comes from
 * the item itself.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { width } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';
import { Typography } from '@/ui/text/Typography';

import type { FollowersState } from '../followersReducers';
import { getItemFollowersListData, getTotalFollowers } from '../followersSelectors';

/** A narrow screen needs the room for the count. */
const AVATARS_TO_SHOW = width < 360 ? 2 : 4;
const COUNT_VARIANT = width < 390 ? 'footnote' : 'callout';
/**
 * Includes the padding of 2 on both sides, so the picture inside is 42 - 4 = 38 wide.
 */
const AVATAR_SIZE = 42;

type Props = { item: ItemPropType; disabled: boolean };

export const FollowersButton = ({ item, disabled }: Props) => {
  const { t } = useTranslation();
  const { id: itemID, itemType } = item;
  // slice returns a new array on every run, so shallowEqual compares the followers in it instead.
  // Without that, unrelated store changes would re-render the button.
  const followers = useSelector(
    (state: FollowersState) => getItemFollowersListData(state, { itemID }).slice(0, AVATARS_TO_SHOW),
    shallowEqual,
  );
  // This is 0 before the first page has loaded, and the pill then shows item.followersCount.
  const total = useSelector((state: FollowersState) => getTotalFollowers(state, { itemID }));
  return (
    <Touchable
      disabled={disabled}
      activeOpacity={0.6}
      hitSlop={null}
      onPress={() => NavigationService.navigate('itemFollowers', { itemID, itemType })}
      style={styles.button}
    >
      {followers.map(({ id, avatar }, index) => (
        <View
          key={id}
          style={[styles.avatar, index > 0 && styles.overlapped, { zIndex: AVATARS_TO_SHOW - index }]}
        >
          <Avatar avatarURL={avatar} width={AVATAR_SIZE - 4} style={{ opacity: 1 - 0.2 * index }} />
        </View>
      ))}
      <View style={[styles.pill, followers.length > 0 && styles.besideAvatars]}>
        <Typography variant={COUNT_VARIANT} color="links" numberOfLines={1}>
          {t('item_detail_people_followers', { count: total || item.followersCount })}
        </Typography>
      </View>
    </Touchable>
  );
};

/**
 * From the second avatar on, overlapped pulls each one 21 to the left, half of its width. With
 * four avatars the zIndex runs 4, 3, 2, 1, so earlier ones lie on top, while the opacity falls
 * from 1 to 0.4.
 */
const styles = StyleSheet.create({
  button: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { padding: 2, borderRadius: AVATAR_SIZE / 2, backgroundColor: nativeColor('surface') },
  overlapped: { marginLeft: -AVATAR_SIZE / 2 },
  pill: {
    flexShrink: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: nativeColor('links'),
  },
  besideAvatars: { marginLeft: 6 },
});
