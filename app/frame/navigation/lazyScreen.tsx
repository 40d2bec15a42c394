import { useNavigation } from '@react-navigation/native';
import { type ComponentType, createElement, useLayoutEffect, useState } from 'react';

import { laterChunk, type LaterScreens, provideLaterScreens } from '@/screen/laterComponent';
import type { RouteName } from '@/screen/routes';
import { useChunk } from '@/ui/loading/chunk';
import { ChunkPlaceholder } from '@/ui/loading/ChunkPlaceholder';

import type * as laterScreens from './laterScreens';
import { resolveOptions, type RouteEntry } from './routeEntry';
import { leaveScreen } from './ScreenBoundary';

type Exports = typeof laterScreens;

declare module '@/screen/laterComponent' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface LaterScreens extends Exports {}
}

provideLaterScreens(() => import('./laterScreens'));

/** A screen of the later chunk, with its header options. */
const lazyScreen = (name: keyof LaterScreens) => {
  const LazyScreen = (props: object) => {
    const navigation = useNavigation();
    const { content } = useChunk(laterChunk);
    const [contentAtMount] = useState(content);

    useLayoutEffect(() => {
      // The navigator computed the options before the chunk was loaded. Setting any makes it compute them again.
      if (content !== contentAtMount) navigation.setOptions({});
    }, [content, contentAtMount, navigation]);

    if (!content) return <ChunkPlaceholder chunk={laterChunk} onBack={() => leaveScreen(navigation)} />;
    return createElement(content[name] as ComponentType, props);
  };

  LazyScreen.navigationOptions = (props: unknown) => {
    const screen = laterChunk.getState().content?.[name] as { navigationOptions?: unknown } | undefined;
    // Without a title the header would show the route's name.
    return screen ? resolveOptions(screen.navigationOptions, props) : { title: '' };
  };

  return LazyScreen;
};

type EntryOptions<Key extends RouteName> = Omit<Extract<RouteEntry, { key: Key }>, 'key' | 'component'>;

/** The entry of a route whose screen a feature exports from its `screens.ts`. */
export const later = <Key extends RouteName>(
  key: Key,
  name: keyof LaterScreens,
  options?: EntryOptions<Key>,
) => ({ key, component: lazyScreen(name), ...options }) as RouteEntry;
