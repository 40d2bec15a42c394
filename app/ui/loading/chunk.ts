import { useEffect, useSyncExternalStore } from 'react';

import { tryTwice } from '@/core/http/tryTwice';
import { defaultLogger } from '@/core/logging/logger';
import { useReconnect } from '@/core/react/useReconnect';
import { reloadIfOutdated } from '@/platform/reloadIfOutdated';

type ChunkState<Content> =
  { status: 'idle' | 'loading' | 'failed'; content?: undefined } | { status: 'loaded'; content: Content };

export type Chunk<Content> = ReturnType<typeof createChunk<Content>>;

/** Code outside the start bundle. Its state is shared, so one retry recovers every component that waits for it. */
export const createChunk = <Content>(importContent: () => Promise<Content>) => {
  let state: ChunkState<Content> = { status: 'idle' };
  const listeners = new Set<() => void>();

  const setState = (next: ChunkState<Content>) => {
    state = next;
    listeners.forEach((listener) => listener());
  };

  const attempt = async (afterFailure?: () => Promise<void>) => {
    if (state.status === 'loading' || state.status === 'loaded') return;
    setState({ status: 'loading' });
    try {
      setState({ status: 'loaded', content: await tryTwice(importContent) });
    } catch (error) {
      defaultLogger.log(`A chunk failed to load: ${String(error)}`);
      await afterFailure?.();
      setState({ status: 'failed' });
    }
  };

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Never rejects: a failure shows in the state. */
    load: () => attempt(),
    /** May reload the page and lose what was typed, so only the user's own press calls it. */
    retry: () => attempt(reloadIfOutdated),
  };
};

/** Loads the chunk on mount, and after a failure when the network returns. `Suspense` would hold a screen back for 300 ms even when the code arrives at once. */
export const useChunk = <Content>(chunk: Chunk<Content>) => {
  useEffect(() => void chunk.load(), [chunk]);
  const state = useSyncExternalStore(chunk.subscribe, chunk.getState);
  useReconnect(chunk.load, state.status === 'failed');
  return state;
};
