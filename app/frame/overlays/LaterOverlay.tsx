import { type ComponentProps, type ComponentType, createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { laterChunk, type LaterScreens } from '@/screen/laterComponent';
import { useChunk } from '@/ui/loading/chunk';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';
import { type Failure, FailureMessage } from '@/ui/loading/FailureMessage';

type Props<Name extends keyof LaterScreens> = ComponentProps<LaterScreens[Name]> & {
  name: Name;
  /** The overlay gets it as a prop. It is also the way out if the overlay fails to load or to render. */
  onClose: () => void;
};

/** Renders an overlay of the later chunk with the remaining props. Mount it only while the overlay is open. */
export const LaterOverlay = <Name extends keyof LaterScreens>(allProps: Props<Name>) => {
  const { name, ...props } = allProps as { name: Name; onClose: () => void };
  const { status, content } = useChunk(laterChunk);

  const renderFailure = (failure: Failure, retry: () => void) => (
    <View style={StyleSheet.absoluteFill}>
      <FailureMessage failure={failure} onRetry={retry} onBack={() => props.onClose()} />
    </View>
  );

  if (!content) return status === 'failed' ? renderFailure('offline', laterChunk.retry) : null;
  return (
    <ErrorBoundary name={name} renderFallback={(retry) => renderFailure('unknown', retry)}>
      {createElement(content[name] as ComponentType<object>, props)}
    </ErrorBoundary>
  );
};
