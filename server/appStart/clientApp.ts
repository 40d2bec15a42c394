/** These are the app's OAuth client credentials. Its build settings have the same defaults. */
export const clientApp = {
  id: process.env.APP_CLIENT_ID || 'ulvara-app',
  secret: process.env.APP_CLIENT_SECRET || 'ulvara-local-secret',
  name: process.env.APP_CLIENT_NAME || 'Ulvara',
};
