import type { Ref } from 'react';

import type { TranslateOptions } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

import type { AnimatedComponent } from '../animation/useAnimations';
import { Typography, type TypographyProps } from './Typography';

type Props = Omit<TypographyProps, 'children' | 'ref'> & {
  locKey: string;
  /** These values fill the text's placeholders. */
  locContext?: TranslateOptions;
  wrappedRef?: Ref<AnimatedComponent>;
};

/** The text re-renders when the user changes the language. */
export const LocalizedTypography = ({ locKey, locContext, wrappedRef, ...props }: Props) => {
  const { t } = useTranslation();
  return (
    <Typography ref={wrappedRef} {...props}>
      {t(locKey, locContext)}
    </Typography>
  );
};
