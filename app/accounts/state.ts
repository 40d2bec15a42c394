import { featureState } from '@/core/store/featureState';

import * as newPasswordActions from './passwords/newPasswordActions';
import { passwordsReducers } from './passwords/passwordsReducers';
import * as accountSettingsActions from './privacy/accountSettingsActions';
import { accountSettings } from './privacy/accountSettingsReducer';
import * as sessionActions from './session/sessionActions';

export const accounts = featureState({
  actions: { ...sessionActions, ...newPasswordActions, ...accountSettingsActions },
  reducers: { ...passwordsReducers, accountSettings },
});
