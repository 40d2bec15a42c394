/*
 * Gives the buttons of the directions card one look, with a grey `color` while disabled.
 */
import { Button } from '@/ui/buttons/Button';

type Props = { text: string; disabled: boolean; onPress: () => void };

export const DirectionsButton = (props: Props) => (
  <Button
    {...props}
    surfaceColor="grey-extra-light"
    color={props.disabled ? 'grey-dark' : 'primary'}
    borderRadius={6}
  />
);
