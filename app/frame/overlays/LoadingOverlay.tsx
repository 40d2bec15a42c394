import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHeaderMetrics } from '@/core/edition/useHeaderMetrics';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import type { AnimatedComponent } from '@/ui/animation/useAnimations';
import { useEntrance } from '@/ui/animation/useEntrance';
import { Button } from '@/ui/buttons/Button';
import { PressArea } from '@/ui/buttons/PressArea';
import { FocusScope } from '@/ui/layout/FocusScope';
import { Typography } from '@/ui/text/Typography';

import { LoadingAnimation } from './LoadingAnimation';

type Props = {
  ref?: Ref<AnimatedComponent>;
  text?: string;
  /** With it, the covered header's back button still works. */
  onBackPress?: () => void;
  /** With it, a button under the loader ends the request. */
  onCancel?: () => void;
};

/** Covers the whole app during a blocking request. */
export const LoadingOverlay = ({ ref, text, onBackPress, onCancel }: Props) => {
  const { t } = useTranslation();
  const { addComponent } = useEntrance(ref);
  const { headerHeight } = useHeaderMetrics();

  return (
    <AnimatableView ref={addComponent} animationOrder={0} style={styles.layer}>
      <FocusScope
        takesFocus
        role="progressbar"
        aria-label={text}
        aria-busy
        onAccessibilityEscape={onBackPress}
        style={styles.box}
      >
        <View style={styles.animation}>
          <LoadingAnimation />
        </View>
        {text && (
          <Typography variant="loading-label" color="grey-extra-dark" align="center" style={styles.text}>
            {text}
          </Typography>
        )}
      </FocusScope>
      {/* A press does nothing here, but ends a sign-in dialog that is open in another window. */}
      <PressArea aria-hidden onPress={() => undefined} style={StyleSheet.absoluteFill} />
      {onCancel && (
        <Button
          text={t('general_text_cancel')}
          color="brand"
          surfaceColor="surface"
          onPress={onCancel}
          style={styles.cancel}
        />
      )}
      {onBackPress && (
        // A keyboard has the browser's Back instead, and a screen reader its own gesture.
        <PressArea
          aria-hidden
          purpose="back"
          onPress={onBackPress}
          style={[styles.headerButton, { height: headerHeight }]}
        />
      )}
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
  headerButton: { position: 'absolute', top: 0, left: 0, width: 56 },
  cancel: { minWidth: 172, marginTop: 8 },
  box: { minWidth: 172, minHeight: 120, borderRadius: 6, backgroundColor: nativeColor('surface') },
  animation: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginHorizontal: 16, marginBottom: 16 },
});
