import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import type { AnimatedComponent } from '@/ui/animation/useAnimations';
import { useEntrance } from '@/ui/animation/useEntrance';
import { FocusScope } from '@/ui/layout/FocusScope';
import { Typography } from '@/ui/text/Typography';

import { LoadingAnimation } from './LoadingAnimation';

type Props = { ref?: Ref<AnimatedComponent>; text?: string };

/** Covers the whole app during a blocking request. */
export const LoadingOverlay = ({ ref, text }: Props) => {
  const { addComponent } = useEntrance(ref);

  return (
    <AnimatableView ref={addComponent} animationOrder={0} style={styles.layer}>
      <FocusScope takesFocus role="progressbar" aria-label={text} aria-busy style={styles.box}>
        <View style={styles.animation}>
          <LoadingAnimation />
        </View>
        {text && (
          <Typography variant="loading-label" color="grey-extra-dark" align="center" style={styles.text}>
            {text}
          </Typography>
        )}
      </FocusScope>
    </AnimatableView>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('backdrop'),
  },
  box: { minWidth: 172, minHeight: 120, borderRadius: 6, backgroundColor: nativeColor('surface') },
  animation: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginHorizontal: 16, marginBottom: 16 },
});
