const { firebaseFiles, readSettings } = require('./build-settings.js');

const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: {
    // Firebase's pods force all other pods to be built as frameworks, so they are linked only if Firebase is configured.
    ...(!firebaseFiles && {
      '@react-native-firebase/app': leftOut,
      '@react-native-firebase/analytics': leftOut,
    }),
    // Facebook's SDK can't start without an app id.
    ...(!readSettings().FACEBOOK_APP_ID && { 'react-native-fbsdk-next': leftOut }),
  },
};
