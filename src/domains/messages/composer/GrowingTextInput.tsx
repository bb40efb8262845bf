import { useState, type Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { MaxTextLength } from '../constants';
import { MessagesTheme } from '../MessagesTheme';
import { DragInputHeight } from './DragInputHeight';

type Props = TextInputProps & { ref?: Ref<TextInput>; isCompact?: boolean };

/** The field in which a message is written: as tall as its text, or as its handle was dragged. */
export function GrowingTextInput({ isCompact, ...field }: Props) {
  const [textHeight, setTextHeight] = useState(0);
  if (!field.value && textHeight) setTextHeight(0);

  return (
    <DragInputHeight isCompact={isCompact} textHeight={textHeight}>
      <TextInput
        aria-label={field.placeholder}
        multiline
        keyboardAppearance="dark"
        maxLength={MaxTextLength}
        {...field}
        onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
        style={MessagesTheme.typedText}
      />
    </DragInputHeight>
  );
}
