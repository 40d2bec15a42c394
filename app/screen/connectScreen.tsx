import { type ComponentType, createContext, use } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

/** Every action creator of the app, bound to its store. */
// It is empty because the frame augments this type and provides the creators.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface BoundActionCreators {}

export const ActionCreatorsContext = createContext<BoundActionCreators | null>(null);

export const useActionCreators = (): BoundActionCreators => {
  const actionCreators = use(ActionCreatorsContext);
  if (!actionCreators) throw new Error('A screen needs the ActionCreatorsContext of the app around it');
  return actionCreators;
};

/**
 * Binds a screen to the store: what it maps from the state and every action creator of the app become its props.
 * Don't use it for the rows of a list, since each would run its mapping on every change of the store.
 */
export const connectScreen =
  <State, Own extends object, Mapped extends object>(mapState: (state: State, ownProps: Own) => Mapped) =>
  <Props extends object, Options = undefined>(
    Screen: ComponentType<Props> & { navigationOptions?: Options },
  ) => {
    const Connected: ComponentType<Props> = Screen;
    type OwnProps = Omit<Props, keyof Mapped | keyof BoundActionCreators> & Own;

    const ConnectedScreen = (ownProps: OwnProps) => {
      const mapped = useSelector((state: State) => mapState(state, ownProps), shallowEqual);
      const actionCreators = useActionCreators();
      // TypeScript can't infer that the three objects together make up `Props`.
      const props = { ...ownProps, ...mapped, ...actionCreators } as unknown as Props;
      return <Connected {...props} />;
    };
    ConnectedScreen.displayName = `Connected(${Screen.displayName ?? Screen.name})`;
    ConnectedScreen.navigationOptions = Screen.navigationOptions;
    return ConnectedScreen;
  };
