import { useNavigation } from '@react-navigation/native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import type { ItemTabKey } from '@/catalogue/routes';
import { capitalize } from '@/core/texts/textHelpers';

import { CheckInPrompt } from '../../checkIn/components/CheckInPrompt';
import { useLatestItem } from '../useLatestItem';
import { useOpenedItem } from '../useOpenedItem';
import { ItemFullInformationView } from './ItemFullInformationView';

type Props = {
  itemID: number;
  /** This model is shown instead of the stored one. */
  item?: ItemPropType;
  initialActiveTab?: ItemTabKey;
  fromNotification?: boolean;
  /** It replaces the back arrow's own action, which is to leave the screen. */
  onGoBackPressed?: () => void;
};

/** Shows a place or an event in full, on its own screen or over the map. It fills its parent. */
export const ItemFullInformationViewContainer = ({ itemID, item, ...props }: Props) =>
  item ? <OpenedItem key={item.id} {...props} item={item} /> : <StoredItem {...props} itemID={itemID} />;

/** The map takes an item that is gone away by itself. */
const StoredItem = ({ itemID, ...props }: Omit<Props, 'item'>) => {
  const { item } = useLatestItem({ itemID });
  return item && <OpenedItem key={item.id} {...props} item={item} />;
};

const OpenedItem = ({
  item,
  initialActiveTab,
  fromNotification = false,
  onGoBackPressed,
}: Omit<Props, 'itemID'> & { item: ItemPropType }) => {
  const navigation = useNavigation();
  useOpenedItem(item, fromNotification);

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
        initialActiveTab={initialActiveTab}
        onGalleryTap={openGallery}
        onRelatedItemPress={({ id }) => showItemFullInformation(id, navigation)}
        onBackPress={() => (onGoBackPressed ? onGoBackPressed() : navigation.goBack())}
      />
    </>
  );
};
