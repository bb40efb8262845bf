import { Text } from 'react-native';

/** Stands in the route tables for a screen that this version doesn't have. */
export const UnavailableScreen = () => <Text>Not available yet</Text>;
