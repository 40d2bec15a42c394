/** In one module, so that it becomes one file of its own: two that share code would put it into the start. */
export { initializeAnalytics, logEvent, setUserId } from 'firebase/analytics';
export { initializeApp } from 'firebase/app';
