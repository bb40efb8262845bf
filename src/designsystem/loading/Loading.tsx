import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Container, memoByValue } from '../layout';
import { Text } from '../text';
import { LoadingIndicator } from './LoadingIndicator';

type Props = {
  text?: string;
  size?: number;
  strokeColor?: string;
  style?: StyleProp<ViewStyle>;
  loaderStyle?: StyleProp<ViewStyle>;
};

function LoadingPage({ text, size, strokeColor, style, loaderStyle }: Props) {
  return (
    <Container isPageLayout style={style}>
      <LoadingIndicator size={size} strokeColor={strokeColor} style={[styles.loader, loaderStyle]} />
      {!!text && (
        <Text size="sm" style={styles.text}>
          {text}
        </Text>
      )}
    </Container>
  );
}

export const Loading = memoByValue(LoadingPage);

const styles = StyleSheet.create({ loader: { margin: 15 }, text: { textAlign: 'center' } });
