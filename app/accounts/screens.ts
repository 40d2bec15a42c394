export { NewPassword } from './passwords/screens/NewPassword';
export { LanguageSelection } from './preferences/screens/LanguageSelection';
export { ResetPassword } from './passwords/screens/ResetPassword';
export { Login } from './session/screens/Login';
export { ActivateAccount } from './signUp/screens/ActivateAccount';
export { ChooseAnAccount } from './signUp/screens/ChooseAnAccount';
export { CreateAccount } from './signUp/screens/CreateAccount';
