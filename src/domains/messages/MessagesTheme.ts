import { fontSizes, palette, spacing } from '#/designsystem';

/** The look that the pieces of a conversation share. */
export const MessagesTheme = {
  dateSeparator: { marginTop: spacing.lg, marginBottom: spacing.sm, lineHeight: 16, textAlign: 'center' },
  scrollToBottomButton: { backgroundColor: palette.neutral[600] },
  errorNotification: { backgroundColor: palette.accent[500] },
  suggestionList: {
    backgroundColor: palette.neutral[800],
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  inputBar: { borderTopWidth: 1, borderColor: palette.neutral[800], backgroundColor: palette.neutral[900] },
  typedText: {
    flex: 1,
    paddingHorizontal: 0,
    paddingVertical: 6,
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    lineHeight: 24,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
} as const;
