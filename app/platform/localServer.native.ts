import Constants from 'expo-constants';

/** A phone reaches the developer's machine by the name it loaded the app from, never by "localhost". */
const host = Constants.expoConfig?.hostUri?.split(':')[0] || 'localhost';

export const localServerURL: string = `http://${host}:4000/`;
