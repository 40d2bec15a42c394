import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

/** This stack router keeps only its top route, so a route that was left loses its state. */
const SwitchRouter = (options: StackRouterOptions) => {
  const router = StackRouter(options);
  const getStateForAction: typeof router.getStateForAction = (...args) => {
    const state = router.getStateForAction(...args);
    return state && ({ ...state, index: 0, routes: state.routes.slice(-1) } as State);
  };
  return { ...router, getStateForAction };
};

type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, object, Record<string, never>, unknown>;

const SwitchNavigator = (props: Props) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(SwitchRouter, props);
  const [route] = state.routes;
  return <NavigationContent>{route && descriptors[route.key]?.render()}</NavigationContent>;
};

export const createSwitch = createNavigatorFactory(SwitchNavigator);
