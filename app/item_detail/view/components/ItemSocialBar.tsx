/*
 * Draws the row between an item's header and its tabs: followers on the left, two round toggles on
 * the right. The favourite and check-in hooks own the state, the labels and the press handlers,
 * while this code only turns them into buttons. The dialog that the check-in hook returns has to
 * be rendered here, or it would have nowhere to appear.
 */
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { Button } from '@/ui/buttons/Button';
import type { IconName } from '@/ui/icons/icons';

import { useCheckIn } from '../../checkIn/useCheckIn';
import { FollowersButton } from '../../followers/components/FollowersButton';
import { useItemActions } from '../../itemActions/useItemActions';

/** Shows a published item's followers, with the favourite and check-in buttons. All three need an account. */
export const ItemSocialBar = ({ item }: { item: ItemPropType }) => {
  // Signed-out users still see the buttons, but disabled.
  const isSignedOut = useSelector(getCurrentUserID) === null;
  const { isFavorite, favoriteLabel, toggleFavorite } = useItemActions(item);
  const { isCheckedIn, isBusy, label, toggleCheckIn, refusalDialog } = useCheckIn(item);
  return (
    <View style={styles.bar}>
      <View style={styles.followers}>
        <FollowersButton item={item} disabled={isSignedOut} />
      </View>
      <ToggleButton
        icon="heart"
        accessibilityLabel={favoriteLabel}
        isActive={isFavorite}
        disabled={isSignedOut}
        onPress={toggleFavorite}
      />
      <ToggleButton
        icon="pinpoint"
        accessibilityLabel={label}
        isActive={isCheckedIn}
        disabled={isSignedOut}
        loading={isBusy}
        onPress={toggleCheckIn}
      />
      {refusalDialog}
    </View>
  );
};

/**
 * `loading` is optional because only the check-in passes it.
 */
type ToggleProps = {
  icon: IconName;
  accessibilityLabel: string;
  isActive: boolean;
  disabled: boolean;
  loading?: boolean;
  onPress: () => void;
};

/**
 * `isActive` is taken out of the props because it only selects the colours: `surface` on `links`
 * when active, dark grey on light grey otherwise. The other props are spread first, so the fixed
 * look below them wins.
 */
const ToggleButton = ({ isActive, ...props }: ToggleProps) => {
  const color = isActive ? 'surface' : 'grey-extra-dark-2';
  return (
    <Button
      {...props}
      rounded
      iconSize={18}
      color={color}
      iconColor={color}
      surfaceColor={isActive ? 'links' : 'grey-extra-light-2'}
      style={styles.toggle}
    />
  );
};

/**
 * The followers take up all the width that is left, which pushes the toggles to the right edge.
 * The toggle's radius is half its size, which makes it a circle.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 14,
    paddingBottom: 10,
    paddingHorizontal: itemInformationHorizontalMargin,
    backgroundColor: nativeColor('surface'),
  },
  followers: { flex: 1, flexDirection: 'row' },
  toggle: { width: 40, height: 40, borderRadius: 20 },
});
