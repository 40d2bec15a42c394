const { firebaseFiles } = require('./build-settings.js');

const leftOut = { platforms: { android: null, ios: null } };

/** Firebase's pods force all other pods to be built as frameworks, so they are linked only if Firebase is configured. */
module.exports = {
  dependencies: firebaseFiles
    ? {}
    : { '@react-native-firebase/app': leftOut, '@react-native-firebase/analytics': leftOut },
};
