/*
 * Shows a boolean as the translated word for yes or no, so false is drawn too, not left empty.
 */
import { useTranslation } from '@/localisation/useTranslation';

import { ValueText } from './ValueText';
import type { ValueViewProps } from './ValueViewProps';

export const BooleanValueView = ({ value, align }: ValueViewProps<boolean>) => {
  const { t } = useTranslation();
  return <ValueText align={align}>{t(value ? 'general_text_yes' : 'general_text_no')}</ValueText>;
};
