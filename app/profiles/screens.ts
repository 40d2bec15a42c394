export { CurrentUserProfile } from './profile/screens/CurrentUserProfile';
export { UserProfileScreen } from './profile/screens/UserProfileScreen';
