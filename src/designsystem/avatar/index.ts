export { Image } from 'expo-image';
export { Avatar } from './Avatar';
