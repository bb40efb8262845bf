/*
 * Shows the text component in its sizes, contrasts and colours, with nested bold and link spans
 * and a line cut in the middle.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { palette, Text } from '#/designsystem';

const Sizes = ['xxl', 'xl', 'lg', 'md', 'sm', 'xs'] as const;

export function TextSection() {
  // Counts presses on the inline link, which proves that a Text nested in a sentence still
  // receives its own touches.
  const [presses, setPresses] = useState(0);
  return (
    <View>
      {Sizes.map((size) => (
        <Text key={size} size={size}>
          First Light ({size})
        </Text>
      ))}
      <Text contrast="low">Low contrast</Text>
      <Text color={palette.danger[300]}>A colour of its own</Text>
      <Text>
        A sentence with <Text style={{ fontWeight: 'bold' }}>a bold word</Text> and{' '}
        <Text isLink onPress={() => setPresses(presses + 1)}>
          a link
        </Text>
        , pressed {presses} times.
      </Text>
      <Text isLink contrast="low">
        A quiet link
      </Text>
      <Text numberOfLines={1} ellipsizeMode="middle" style={{ maxWidth: 280 }}>
        Morning rehearsal with the whole band, second take.wav
      </Text>
    </View>
  );
}
