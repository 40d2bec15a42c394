/**
 * Both packages are re-exported here to form one chunk. Metro would move code that two chunks share into the start
 * bundle.
 */
export { initializeAnalytics, logEvent, setUserId } from 'firebase/analytics';
export { initializeApp } from 'firebase/app';
