import type { Feature } from '../http/Context';
import { accountRoutes } from './accountRoutes';
import { accountSwitches } from './accountSwitches';
import { passwordRoutes } from './passwordRoutes';
import { signInRoutes } from './signInRoutes';

export const accountsFeature: Feature = {
  api: [signInRoutes, accountRoutes, passwordRoutes],
  standIn: [accountSwitches],
};
