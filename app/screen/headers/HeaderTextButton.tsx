/*
 * Fits the kit's text button to a header: callers may change the background, but the text colour
 * stays `onPrimary`.
 */
import type { ColorName } from '@/core/theme/palette';
import { TextButton } from '@/ui/buttons/TextButton';

type Props = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  backgroundColor?: ColorName;
};

export const HeaderTextButton = ({ backgroundColor = 'surface', ...props }: Props) => (
  <TextButton {...props} color="onPrimary" backgroundColor={backgroundColor} />
);
