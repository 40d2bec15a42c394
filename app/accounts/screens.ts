export { EditAccount } from './myAccount/screens/EditAccount';
export { MyAccount } from './myAccount/screens/MyAccount';
export { ChangePassword } from './passwords/screens/ChangePassword';
export { NewPassword } from './passwords/screens/NewPassword';
export { ResetPassword } from './passwords/screens/ResetPassword';
export { LanguageSelection } from './preferences/screens/LanguageSelection';
export { NotificationSettings } from './preferences/screens/NotificationSettings';
export { Preferences } from './preferences/screens/Preferences';
export { TermsAndConditions } from './preferences/screens/TermsAndConditions';
export {
  AccountPrivacy,
  ContentPrivacy,
  LocationPrivacy,
  PrivacySettings,
} from './privacy/screens/privacyMenus';
export { PrivacySelection } from './privacy/screens/PrivacySelection';
export { Login } from './session/screens/Login';
export { ActivateAccount } from './signUp/screens/ActivateAccount';
export { ChooseAnAccount } from './signUp/screens/ChooseAnAccount';
export { CreateAccount } from './signUp/screens/CreateAccount';
