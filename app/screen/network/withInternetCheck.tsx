import type { ComponentType } from 'react';

import { type InternetCheck, useInternetCheck } from './useInternetCheck';

/** Injects `hasInternet` and `callActionCheckingInternet`. Other props and the ref pass through. */
export const withInternetCheck = <Props extends InternetCheck, Options = undefined>(
  Screen: ComponentType<Props> & { navigationOptions?: Options },
) => {
  const Checked: ComponentType<Props> = Screen;

  const ScreenWithInternetCheck = (ownProps: Omit<Props, keyof InternetCheck>) => {
    const internetCheck = useInternetCheck();
    // The compiler can't see that the two together make up the screen's props.
    const props = { ...ownProps, ...internetCheck } as Props;
    return <Checked {...props} />;
  };
  ScreenWithInternetCheck.displayName = `WithInternetCheck(${Screen.displayName ?? Screen.name})`;
  ScreenWithInternetCheck.navigationOptions = Screen.navigationOptions;
  return ScreenWithInternetCheck;
};
