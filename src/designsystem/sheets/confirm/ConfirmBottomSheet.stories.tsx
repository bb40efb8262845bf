import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { action, OpenButton, SheetHostDecorator, type Meta } from '#/devtools/storyKit';
import { Text } from '../../text';
import { ConfirmBottomSheet } from './ConfirmBottomSheet';
import { closeConfirmBottomSheet, openConfirmBottomSheet } from './confirmBottomSheetStore';

export default {
  title: 'Core/Components/ConfirmBottomSheet',
  decorators: [SheetHostDecorator],
} satisfies Meta;

function Scene({ body }: { body: ReactNode }) {
  useEffect(() => closeConfirmBottomSheet, []);
  const open = () =>
    openConfirmBottomSheet({
      title: 'Some title',
      text: 'Some text',
      body,
      submitButton: { text: 'Yes', onPress: action('On press') },
      cancelButton: { text: 'No', onPress: action('On cancel') },
    });
  return (
    <>
      <OpenButton onPress={open} />
      <ConfirmBottomSheet />
    </>
  );
}

export const Default = () => <Scene body={<Text>Some body</Text>} />;

export const CustomBody = () => (
  <Scene
    body={
      <View>
        {[1, 2, 3, 4].map((line) => (
          <Text key={line}>Some custom body line {line}</Text>
        ))}
      </View>
    }
  />
);
