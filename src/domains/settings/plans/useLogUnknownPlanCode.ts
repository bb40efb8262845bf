/*
 * Logs an error when a plan code has no display name; an undefined code counts as unknown while
 * `isNeeded` holds.
 */
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { PlanNames } from './planNames';

export function useLogUnknownPlanCode(planCode: string | undefined, isNeeded = true) {
  useEffect(() => {
    if (isNeeded && !PlanNames.has(planCode))
      log.error('Unknown plan code', EventIds.UnknownPlanCode, undefined, { planCode });
  }, [planCode, isNeeded]);
}
