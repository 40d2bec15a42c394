/*
 * Fills the whole parent with the age question, fades of which are left to the shared entrance
 * animation, and passes the current locale down because the popup does not read it itself.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import { useEntrance } from '@/ui/animation/useEntrance';

import { AgeVerificationPopup } from './AgeVerificationPopup';

type Props = { onYesPress: () => void; onNoPress: () => void };

/** Animates the age question in over the splash screen. */
export const AgeGate = (props: Props) => {
  const { locale } = useTranslation();
  const { addComponent } = useEntrance();
  return (
    <AnimatableView ref={addComponent} animationOrder={0} style={StyleSheet.absoluteFill}>
      <AgeVerificationPopup {...props} locale={locale} />
    </AnimatableView>
  );
};
