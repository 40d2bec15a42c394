/*
 * Renders the shared items container for the kind `event` and takes the screen's title from the
 * translations.
 */
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';

import { MyItemsContainer } from '../components/MyItemsContainer';

export const MyEvents = () => <MyItemsContainer kind="event" />;

MyEvents.navigationOptions = createLocalizedNavigationOptions((_, t) => ({ title: t('my_events_title') }));
