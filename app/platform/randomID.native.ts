export { randomUUID as randomID } from 'expo-crypto';
