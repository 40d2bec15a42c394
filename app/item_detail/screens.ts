export { CheckOutPopup } from './checkIn/components/CheckOutPopup';
export { ItemDirections } from './directions/screens/ItemDirections';
export { Favorites } from './favorites/screens/Favorites';
export { ItemFollowers } from './followers/screens/ItemFollowers';
export { MultipleEvents } from './itemLists/screens/MultipleEvents';
export { ItemFullInformationViewContainer } from './view/components/ItemFullInformationViewContainer';
export { FullScreenGalleryView } from './view/screens/FullScreenGalleryView';
export { ItemFullInformation } from './view/screens/ItemFullInformation';
