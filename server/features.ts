// `createApp` mounts every export of this file, in no guaranteed order: the paths of two features must not overlap.
export { accountsFeature } from './accounts';
export { appStartFeature } from './appStart';
export { catalogueFeature } from './catalogue';
export { devicesFeature } from './devices';
export { fanWallFeature } from './fanWall';
export { imagesFeature } from './images';
export { mapsFeature } from './maps';
export { notificationsFeature } from './notifications';
export { pagesFeature } from './pages';
export { pairvoFeature } from './pairvo';
export { profilesFeature } from './profiles';
export { proItemsFeature } from './proItems';
export { pronosticsFeature } from './pronostics';
export { referenceDataFeature } from './referenceData';
export { standInFeature } from './standIn';
export { tilesFeature } from './tiles';
