import type { Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { keyboard } from '#/platform/keyboard';
import { TextField } from '#/platform/textField';
import { TouchableIcon } from '../buttons';
import { CloseOutlined, SearchOutlined } from '../icons';
import { palette, spacing } from '../tokens';

type Props = {
  inputValue: string;
  onInputChange: (text: string) => void;
  onResetInput: () => void;
  placeholder?: string;
  onPressIn?: () => void;
  onSearchInputFocus?: () => void;
  ref?: Ref<TextInput>;
};

export function ListSearchInput({
  inputValue,
  onInputChange,
  onResetInput,
  placeholder = 'Search',
  onPressIn,
  onSearchInputFocus,
  ref,
}: Props) {
  return (
    <View style={styles.frame}>
      <SearchOutlined size={spacing.lg} color={palette.neutral[100]} />
      <TextField
        ref={ref}
        role="searchbox"
        aria-label={placeholder}
        value={inputValue}
        placeholder={placeholder}
        placeholderTextColor={palette.neutral[500]}
        cursorColor={palette.primary[500]}
        enterKeyHint="search"
        clearButtonMode="never"
        onChangeText={onInputChange}
        onPressIn={onPressIn}
        onFocus={onSearchInputFocus}
        style={styles.field}
      />
      {!!inputValue && (
        <TouchableIcon
          Icon={CloseOutlined}
          size={spacing.xl}
          color={palette.neutral[100]}
          accessibilityLabel="Clear search"
          onPress={() => {
            keyboard.dismiss();
            onResetInput();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: palette.neutral[700],
    borderRadius: spacing.xl,
  },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    marginLeft: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: 0,
    fontSize: 16,
    color: palette.neutral[50],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
