import { currentRouteKey } from '#/foundation/navigation';
import { getSheetsInFront } from './sheetHost';

const getPlace = () => `${currentRouteKey()} ${getSheetsInFront()}`;

/**
 * Call before slow work. What it gives tells afterwards whether the member is still where they asked: on that
 * screen, in that sheet. Only then may the answer open something, or close a sheet.
 */
export function watchPlace() {
  const place = getPlace();
  return () => getPlace() === place;
}
