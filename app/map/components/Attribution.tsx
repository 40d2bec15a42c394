/*
 * Renders the credits for the map data, each linked to its page. When the tile address starts with
 * that of the local server, the result is `false`, which React renders as nothing. `ItemsMap`
 * shows it by default, and an owner that turns it off there has to render it itself.
 */
import { StyleSheet } from 'react-native';

import { openSafeURL } from '@/core/links/openSafeURL';
import { settings } from '@/core/settings';
import { localServerURL } from '@/platform/localServer';
import { TextLink } from '@/ui/text/TextLink';
import { Typography } from '@/ui/text/Typography';

import { mapLayout } from '../mapLayout';

/** The licences of real tiles require this wording and these links. The demo city's streets are our own. */
export const Attribution = () =>
  !settings.MAP_TILES_URL.startsWith(localServerURL) && (
    <Typography variant="overline-regular" color="grey-extra-dark-3" style={styles.label}>
      <TextLink onPress={() => openSafeURL('https://www.openmaptiles.org/')}>© OpenMapTiles</TextLink>
      {' Data from '}
      <TextLink onPress={() => openSafeURL('https://www.openstreetmap.org/copyright')}>
        OpenStreetMap
      </TextLink>
    </Typography>
  );

const styles = StyleSheet.create({
  label: {
    ...mapLayout.legalLabel,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
