/*
 * Shows the icons, icon buttons and avatars, with one state that lists the entire icon table. That
 * list is derived from the table's keys, so a new icon appears without an edit here. The other
 * states are hand-picked samples of size, tint and failure, arranged in a wrapping row.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Avatar } from '../icons/Avatar';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { type IconName, icons } from '../icons/icons';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 20, alignItems: 'center' } as const;

/**
 * `Object.keys` is typed as returning plain strings, so the cast restores the names that Icon
 * accepts.
 */
const names = Object.keys(icons) as IconName[];

/**
 * The caption drops 'categories_' to fit the narrow cell, while the key keeps the full name, so
 * two icons with the same short caption stay distinct.
 */
const AllIcons = () => (
  <View style={styles.icons}>
    {names.map((name) => (
      <View key={name} style={styles.icon}>
        <Icon icon={name} size={20} />
        <Typography variant="overline-regular" align="center">
          {name.replace('categories_', '')}
        </Typography>
      </View>
    ))}
  </View>
);

export const gallery: GalleryPage = {
  title: 'Icons and avatars',
  states: [
    {
      name: 'Sizes and tints',
      // The second heart gives no size and so shows the default, next to 16 points on its left.
      render: () => (
        <View style={row}>
          <Icon icon="heart" size={16} />
          <Icon icon="heart" />
          <Icon icon="heart-filled" size={32} tintColor="error" />
          <Icon icon="tab-icon" size={52} tintColor="brand" />
        </View>
      ),
    },
    {
      name: 'Buttons',
      // These buttons have no text, so the accessibility label is what names them. The first alone
      // has a handler, which does nothing.
      render: () => (
        <View style={row}>
          <IconButton icon="bell" accessibilityLabel="Notifications" onPress={() => undefined} />
          <IconButton icon="share" accessibilityLabel="Partager" color="links" size={20} />
          <IconButton icon="cross" accessibilityLabel="Fermer" disabled />
        </View>
      ),
    },
    {
      name: 'Avatars: an image, none, one that fails',
      // The template literal turns the icon's entry into a string, the form used for an avatar's
      // address. The last address is meant to fail, to show what the avatar displays then.
      render: () => (
        <View style={row}>
          <Avatar avatarURL={`${icons['tab-icon']}`} width={60} />
          <Avatar width={60} />
          <Avatar avatarURL="/nothing-here.png" width={36} />
        </View>
      ),
    },
    { name: 'All icons at 20 points', render: AllIcons },
  ],
};

/**
 * The fixed width of 92 keeps the icons in even columns whatever the length of their captions.
 */
const styles = StyleSheet.create({
  /** The background is grey because some icons are white. */
  icons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 16,
    paddingVertical: 16,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  icon: { width: 92, alignItems: 'center', gap: 6 },
});
