import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { height, itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { capitalize } from '@/core/texts/textHelpers';
import { useTranslation } from '@/localisation/useTranslation';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Gallery } from '@/ui/images/Gallery';
import { Typography } from '@/ui/text/Typography';

type Props = { item: ItemPropType; onGoBackPressed: () => void };

/** An item's pictures, with its name below them. */
export const ItemHeader = ({ item, onGoBackPressed }: Props) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The gallery may hold the cover again.
  const images = item.coverImage ? [...new Set([item.coverImage, ...item.gallery])] : item.gallery;
  const categoryNames = item.category.map(({ name }) => name).join(' / ');
  return (
    <View>
      <View>
        <Gallery images={images} aspectRatio={0.88} gradient style={styles.gallery} />
        <Typography variant="footnote-bold-3" align="center" numberOfLines={1} style={styles.categories}>
          {categoryNames}
        </Typography>
      </View>
      <Typography variant="title-2-bold" align="center" role="heading" style={styles.name}>
        {capitalize(item.name)}
      </Typography>
      <RoundButton
        icon="arrow-left"
        iconColor="primary"
        accessibilityLabel={t('accessibility_back')}
        onPress={onGoBackPressed}
        containerStyle={[styles.back, { top: top + 8 }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  /** In a wide window, too, there is room for the name below. */
  gallery: { maxHeight: 0.6 * height },
  /** Over the foot of the pictures, which can still be swiped there. */
  categories: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
  name: { paddingHorizontal: itemInformationHorizontalMargin, paddingTop: 4 },
  back: { position: 'absolute', left: 8 },
});
