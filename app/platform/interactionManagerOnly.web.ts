// The stack navigator requires all of React Native for this one export, so metro.config.js redirects it here.
export { InteractionManager } from 'react-native';
