export { SignInScreen } from './screens/SignInScreen';
