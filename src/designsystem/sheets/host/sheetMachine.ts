/**
 * The presenter loses a call that comes at the wrong moment, such as a dismissal before the sheet has
 * begun to move, or an opening while it leaves. So wishes are noted here and passed on when it can take them.
 */
export type SheetState = { phase: 'closed' | 'requested' | 'open' | 'closing'; isWanted: boolean };

/** `show` and `hide` are wishes, `overdue` ends the wait for a dismissal; the others the presenter reports. */
export type SheetEvent = 'show' | 'hide' | 'overdue' | 'entering' | 'leaving' | 'gone';

/** `report` tells the sheet's owner that it has closed; the others go to the presenter. */
export type SheetEffect = 'present' | 'dismiss' | 'remove' | 'report';

export const Closed: SheetState = { phase: 'closed', isWanted: false };
const Requested: SheetState = { phase: 'requested', isWanted: true };
const Open: SheetState = { phase: 'open', isWanted: true };
const Closing: SheetState = { phase: 'closing', isWanted: false };

export const isLeaving = ({ phase, isWanted }: SheetState) =>
  phase === 'closing' || (phase === 'requested' && !isWanted);

export function nextSheetState(state: SheetState, event: SheetEvent): [SheetState, SheetEffect?] {
  const { phase, isWanted } = state;
  switch (event) {
    case 'show':
      return phase === 'closed' ? [Requested, 'present'] : [{ phase, isWanted: true }];
    case 'hide':
      return phase === 'open' ? [Closing, 'dismiss'] : [{ phase, isWanted: false }];
    case 'overdue':
      return isLeaving(state) ? [{ phase: 'closing', isWanted }, 'remove'] : [state];
    case 'entering':
      // A presentation that was given up has begun after all.
      if (phase === 'closed') return [state, 'remove'];
      if (phase !== 'requested') return [state];
      return isWanted ? [Open] : [Closing, 'dismiss'];
    case 'leaving':
      return [phase === 'open' ? Closing : state];
    case 'gone':
      if (phase === 'closed') return [state];
      return phase === 'closing' && isWanted ? [Requested, 'present'] : [Closed, 'report'];
  }
}
