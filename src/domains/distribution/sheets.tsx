/*
 * Mounts the bottom sheets of the domain side by side; routes.ts loads them lazily as
 * ReleasesSheets.
 */
import { PayeeStatusBottomSheet } from './earnings/payout/PayeeStatusBottomSheet';
import { PayoutRequestBottomSheet } from './earnings/payout/PayoutRequestBottomSheet';
import { ReleaseMigrationBottomSheet } from './import/ReleaseMigrationBottomSheet';

export function Sheets() {
  return (
    <>
      <ReleaseMigrationBottomSheet />
      <PayeeStatusBottomSheet />
      <PayoutRequestBottomSheet />
    </>
  );
}
