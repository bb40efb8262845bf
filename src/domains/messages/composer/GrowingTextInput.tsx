import { useState, type Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { TextField } from '#/platform/textField';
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
      <TextField
        aria-label={field.placeholder}
        multiline
        maxLength={MaxTextLength}
        {...field}
        onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
        style={MessagesTheme.typedText}
      />
    </DragInputHeight>
  );
}
