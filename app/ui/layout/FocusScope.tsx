import { View, type ViewProps } from 'react-native';

export type FocusScopeProps = ViewProps & {
  /** Neither the keyboard nor a screen reader can reach into an inactive scope, or into the scopes inside it. */
  isActive?: boolean;
  /** In a browser the focus moves in whenever the scope becomes active, to where it last was if it can. */
  takesFocus?: boolean;
};

/** Every screen is inside one already. An overlay that is not a `Modal` needs its own. */
export const FocusScope = ({ isActive = true, takesFocus, ...props }: FocusScopeProps) => (
  // React Native would flatten the view while it is active, and move its native children whenever that changes.
  <View {...props} collapsable={false} aria-hidden={!isActive} />
);
