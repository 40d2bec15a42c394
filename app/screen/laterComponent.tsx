import { type ComponentType, createElement } from 'react';

import { createChunk, useChunk } from '@/ui/loading/chunk';
import { ChunkPlaceholder } from '@/ui/loading/ChunkPlaceholder';

/** All that the features export from their `screens.ts`. It is empty here because the frame augments it. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface LaterScreens {}

let importLaterScreens = (): Promise<Partial<LaterScreens>> =>
  Promise.reject(new Error('provideLaterScreens was not called'));

/** The frame provides the chunk, because only it may import every feature. A test provides just what it renders. */
export const provideLaterScreens = (importScreens: typeof importLaterScreens) => {
  importLaterScreens = importScreens;
};

export const laterChunk = createChunk(() => importLaterScreens() as Promise<LaterScreens>);

/**
 * Lets code in the start bundle embed a component of the later chunk. Importing it would move it into the start
 * bundle, and a second `import()` would move there all that it shares with the later screens.
 */
export const laterComponent = <Name extends keyof LaterScreens>(name: Name) => {
  const LaterComponent = (props: object) => {
    const { content } = useChunk(laterChunk);
    if (!content) return <ChunkPlaceholder chunk={laterChunk} />;
    return createElement(content[name] as ComponentType, props);
  };
  return LaterComponent as unknown as LaterScreens[Name];
};
