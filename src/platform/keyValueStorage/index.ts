// The package brings its own browser version.
export { default as keyValueStorage } from '@react-native-async-storage/async-storage';
