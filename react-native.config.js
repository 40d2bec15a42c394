const { firebaseFiles } = require('./build-settings.js');

const leftOut = { platforms: { android: null, ios: null } };

/** On iOS the pods of Firebase want all others to be built their way: they come in only with an account for them. */
module.exports = {
  dependencies: firebaseFiles
    ? {}
    : { '@react-native-firebase/app': leftOut, '@react-native-firebase/analytics': leftOut },
};
