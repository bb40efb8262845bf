import { useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput } from 'react-native';
import type { SheetTextFieldProps } from './types';

/** Stands in for the presenter's own field, which throws in a browser when it loses the focus. */
export function BrowserTextField({ ref, autoFocus, ...props }: SheetTextFieldProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);
  useEffect(() => {
    // The sheet is still below the screen's edge, and a plain focus would scroll the page down to it.
    if (autoFocus) (field.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [autoFocus]);
  return <TextInput ref={field} {...props} />;
}
