/*
 * Looks up `locKey` with the current translator and passes the result to `Button` as its title,
 * along with the remaining props.
 */
import type { Ref } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import type { AnimatedComponent } from '../animation/useAnimations';
import { type BaseButtonProps, Button } from './Button';

/**
 * `wrappedRef` reaches `Button` as its `ref`.
 */
type Props = Omit<BaseButtonProps, 'ref'> & { locKey: string; wrappedRef?: Ref<AnimatedComponent> };

/** The title re-renders when the user changes the language. */
export const LocalizedButton = ({ locKey, wrappedRef, ...props }: Props) => {
  const { t } = useTranslation();
  return <Button ref={wrappedRef} {...props} text={t(locKey) ?? ''} />;
};
