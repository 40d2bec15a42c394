export { ItemFullInformation } from './view/screens/ItemFullInformation';
