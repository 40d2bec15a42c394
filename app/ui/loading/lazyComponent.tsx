import { type ComponentType, createElement } from 'react';

import { createChunk, useChunk } from './chunk';
import { ChunkPlaceholder } from './ChunkPlaceholder';

/**
 * A component with a chunk of its own, for a heavy package. Call this once per package and share the result. Metro
 * moves whatever two chunks share into the start bundle, so the imported module should import little besides that
 * package and take the rest as props. A `ref` stays empty until the chunk is loaded.
 */
export const lazyComponent = <Props extends object>(importComponent: () => Promise<ComponentType<Props>>) => {
  const chunk = createChunk(importComponent);
  const LazyComponent = (props: Props) => {
    const { content } = useChunk(chunk);
    return content ? createElement(content, props) : <ChunkPlaceholder chunk={chunk} />;
  };
  LazyComponent.preload = chunk.load;
  return LazyComponent;
};
