/*
 * Shows a closing message and a button whose action the parent supplies, and registers both for an
 * entrance animation.
 */
import type { Ref } from 'react';

import type { AnimatedComponent } from '@/ui/animation/useAnimations';
import { useEntrance } from '@/ui/animation/useEntrance';
import { Button } from '@/ui/buttons/Button';
import { Spacer } from '@/ui/layout/Spacer';
import { Typography } from '@/ui/text/Typography';

type Props = {
  ref?: Ref<AnimatedComponent>;
  text: string;
  backButtonText: string;
  onPressButton: () => void;
};

/** Replaces a form once it has been submitted successfully. */
export const FormSuccessView = ({ ref, text, backButtonText, onPressButton }: Props) => {
  // The parent's `ref` goes to `useEntrance`, while `addComponent` collects the text and the
  // button. Both have order 1, so neither is placed after the other.
  const { addComponent } = useEntrance(ref);
  return (
    <>
      <Typography ref={addComponent} animationOrder={1} role="status">
        {text}
      </Typography>
      <Spacer size="large" />
      <Button ref={addComponent} animationOrder={1} text={backButtonText} onPress={onPressButton} />
    </>
  );
};
