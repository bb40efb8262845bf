import { useEffect } from 'react';
import { OpenButton, SheetHostDecorator, type Meta } from '#/devtools/storyKit';
import { ReleaseMigrationBottomSheet } from './ReleaseMigrationBottomSheet';
import {
  closeReleaseMigrationBottomSheet,
  openReleaseMigrationBottomSheet,
} from './releaseMigrationBottomSheetStore';

export default {
  title: 'Domains/Distribution/Components/ReleaseMigrationBottomSheet',
  decorators: [SheetHostDecorator],
} satisfies Meta;

export function Default() {
  useEffect(() => closeReleaseMigrationBottomSheet, []);
  return (
    <>
      <OpenButton onPress={() => openReleaseMigrationBottomSheet()} />
      <ReleaseMigrationBottomSheet />
    </>
  );
}
