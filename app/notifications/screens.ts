export { Notifications } from './inbox/screens/Notifications';
