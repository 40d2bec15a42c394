import type { Feature } from '../http/Context';
import { accountRoutes } from './accountRoutes';
import { accountSwitches } from './accountSwitches';
import { activationRoutes } from './activationRoutes';
import { facebookDialog } from './facebookDialog';
import { passwordRoutes } from './passwordRoutes';
import { signInRoutes } from './signInRoutes';
import { socialRoutes } from './socialRoutes';

export const accountsFeature: Feature = {
  api: [signInRoutes, socialRoutes, activationRoutes, accountRoutes, passwordRoutes],
  root: [facebookDialog],
  standIn: [accountSwitches],
};
