/*
 * Draws a pill that looks like a text field but is a button that starts a new post, with the photo
 * buttons at its end. It holds no state and leaves each press to its parent.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { PhotoSourceButtons } from '@/ui/images/PhotoSourceButtons';
import { Card } from '@/ui/lists/Card';
import { Typography } from '@/ui/text/Typography';

import { ENTRY_PADDING } from '../../entries/components/entryStyles';

type Props = { onPress: () => void; onCameraButtonPress: () => void; onGalleryButtonPress: () => void };

/**
 * The remaining props go to the photo buttons under their own names, so renaming one here breaks
 * that link.
 */
export const WritePostBar = ({ onPress, ...photoHandlers }: Props) => {
  const { t } = useTranslation();
  return (
    <Card marginTop={0}>
      <View style={styles.pill}>
        <Touchable onPress={onPress} hitSlop={null} style={styles.invitation}>
          <Typography variant="subhead" color="grey-extra-dark" numberOfLines={1}>
            {t('fan_wall_write_post_header_label')}
          </Typography>
        </Touchable>
        <PhotoSourceButtons {...photoHandlers} />
      </View>
    </Card>
  );
};

/**
 * The radius of 23 is half the height of 46, which makes the ends fully round. Change the two
 * together.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    height: 46,
    marginVertical: 12,
    marginHorizontal: ENTRY_PADDING,
    paddingRight: 6,
    borderRadius: 23,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  invitation: { flex: 1, justifyContent: 'center', paddingLeft: 18, borderRadius: 23 },
});
