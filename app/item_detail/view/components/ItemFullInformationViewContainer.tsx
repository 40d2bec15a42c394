import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemTabKey } from '@/catalogue/routes';
import { capitalize } from '@/core/texts/textHelpers';
import type { RouteParams } from '@/screen/routes';

import { CheckInPrompt } from '../../checkIn/components/CheckInPrompt';
import { useStoredItem } from '../../itemActions/useStoredItem';
import { useOpenedItem } from '../useOpenedItem';
import { ItemFullInformationView } from './ItemFullInformationView';

type Props = {
  itemID: number;
  /** This model is shown instead of the stored one. */
  item?: ItemPropType;
  /** In metres. It is shown instead of the item's own distance. */
  distance?: number | null;
  /** Related items stack up on the current screen, so that Back returns to this one. */
  pushRelatedItems?: boolean;
  initialActiveTab?: ItemTabKey;
  fromNotification?: boolean;
  /** It replaces the back arrow's own action, which is to leave the screen. */
  onGoBackPressed?: () => void;
};

/** Shows a place or an event in full, on its own screen or over the map. It fills its parent. */
export const ItemFullInformationViewContainer = ({ itemID, item: givenItem, ...props }: Props) => {
  const storedItem = useStoredItem(itemID);
  const item = givenItem ?? storedItem;
  return item && <OpenedItem key={item.id} {...props} item={item} />;
};

const OpenedItem = ({
  item,
  distance,
  pushRelatedItems = false,
  initialActiveTab,
  fromNotification = false,
  onGoBackPressed,
}: Omit<Props, 'itemID'> & { item: ItemPropType }) => {
  const navigation = useNavigation<StackNavigationProp<RouteParams>>();
  useOpenedItem(item, fromNotification);

  const openRelatedItem = (related: ItemPropType) => {
    const params = { itemID: related.id, item: related };
    if (pushRelatedItems) navigation.push('itemFullInformation', params);
    else navigation.navigate('itemFullInformation', params);
  };

  const openGallery = (
    images: readonly string[],
    initialIndex: number,
    onChangeImage: (direction: number) => void,
  ) =>
    navigation.navigate('fullScreenGalleryView', {
      title: capitalize(item.name),
      images,
      initialIndex,
      onChangeImage,
    });

  return (
    <>
      <CheckInPrompt item={item} />
      <ItemFullInformationView
        item={item}
        distance={distance}
        initialActiveTab={initialActiveTab}
        onGalleryTap={openGallery}
        onRelatedItemPress={openRelatedItem}
        onBackPress={() => (onGoBackPressed ? onGoBackPressed() : navigation.goBack())}
      />
    </>
  );
};
