export { AgeConfirmationNotice } from './ageGate/AgeConfirmationNotice';
export { MenuDrawer } from './overlays/MenuDrawer';
export { WebBrowser } from './webBrowser/WebBrowser';
