/*
 * Draws the search field with a magnifier, and a clear button while it holds text. The text lives
 * in the search object passed in, so the field is controlled and others can read the same value.
 * Focus is set by a timer after mount instead of on the first draw.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import type { SearchText } from '#/core/search/useSearchText';
import { CloseOutlined, fontSizes, palette, SearchOutlined, spacing, TouchableIcon } from '#/designsystem';
import { TextField } from '#/platform/textField';

/** A keyboard that rises while the screen still slides in makes both stutter. */
const FocusDelayMs = 650;

function useSetInputFocusAfterTimeoutOnMount() {
  const textInputRef = useRef<TextInput>(null);
  useEffect(() => {
    // The ref is read when the timer fires, and may be empty by then. Leaving within the 650 ms
    // cancels the timer.
    const timer = setTimeout(() => textInputRef.current?.focus(), FocusDelayMs);
    return () => clearTimeout(timer);
  }, []);
  return { textInputRef };
}

export function SearchInput({ placeholder, search }: { placeholder: string; search: SearchText }) {
  const { textInputRef } = useSetInputFocusAfterTimeoutOnMount();
  // The double negation before the clear button matters: an empty string would otherwise be drawn
  // as bare text outside a Text.
  return (
    <View style={styles.row}>
      <View style={styles.magnifier}>
        <SearchOutlined size={spacing.lg} color={palette.neutral[50]} />
      </View>
      <TextField
        ref={textInputRef}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={palette.neutral[500]}
        value={search.searchValue}
        onChangeText={search.setSearchValue}
        returnKeyType="search"
        style={styles.field}
      />
      {!!search.searchValue && (
        <TouchableIcon
          Icon={CloseOutlined}
          size={24}
          color={palette.neutral[50]}
          accessibilityLabel="Clear search"
          onPress={search.clearSearchValue}
          style={styles.clear}
        />
      )}
    </View>
  );
}

/**
 * A minWidth of 0 lets the field shrink on the web below its natural width, so the clear button
 * keeps its place. The zero outline width hides the browser's focus ring.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: spacing.lg,
    borderBottomWidth: 1,
    borderColor: palette.neutral[700],
  },
  magnifier: { paddingHorizontal: spacing.lg },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: spacing.md,
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { marginLeft: spacing.sm },
});
