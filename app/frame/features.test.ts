import { mergeUnique } from '@/core/collections/mergeUnique';
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import { features } from './features';

test('a feature can neither take over the state key of another nor persist a key that it lacks', () => {
  const newcomer = featureState({
    actions: {},
    reducers: { mapCenter: (state = null) => state },
    // @ts-expect-error The key is misspelt, so the type check fails as soon as this line compiles.
    persisted: { mapCentre: wholeSlice },
  });
  const reducers = [...features, newcomer].map(({ reducers }) => reducers);
  expect(() => mergeUnique('reducer', reducers)).toThrow('more than one reducer named "mapCenter"');
});
