/*
 * Renders the shared items container for the kind `place` and takes the screen's title from the
 * translations.
 */
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';

import { MyItemsContainer } from '../components/MyItemsContainer';

export const MyPlaces = () => <MyItemsContainer kind="place" />;

MyPlaces.navigationOptions = createLocalizedNavigationOptions((_, t) => ({ title: t('my_places_title') }));
