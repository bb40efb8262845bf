import { palette, type BottomSheetModalProps } from '#/designsystem';

/** For a sheet that begins with a cover picture: the handle floats over it. */
export const commonBottomSheetModalProps = {
  stackBehavior: 'push',
  containerStyle: { paddingTop: 0, paddingHorizontal: 0 },
  handleStyle: { position: 'absolute', width: '100%' },
  handleColor: palette.neutral[50],
} satisfies Partial<BottomSheetModalProps>;
