export { NewPassword } from './passwords/screens/NewPassword';
export { LanguageSelection } from './preferences/screens/LanguageSelection';
