/**
 * The presenter loses a call that comes at the wrong moment, such as a dismissal before the sheet has
 * begun to move, or an opening while it leaves. So wishes are noted here and passed on when it can take them.
 */
export type SheetState = { phase: 'closed' | 'requested' | 'open' | 'closing'; isWanted: boolean };

/** `show` and `hide` are wishes; the others are what the presenter reports. */
export type SheetEvent = 'show' | 'hide' | 'entering' | 'leaving' | 'gone';

/** `present` and `dismiss` go to the presenter, `report` tells the sheet's owner that it has closed. */
export type SheetEffect = 'present' | 'dismiss' | 'report';

export const Closed: SheetState = { phase: 'closed', isWanted: false };
const Requested: SheetState = { phase: 'requested', isWanted: true };
const Open: SheetState = { phase: 'open', isWanted: true };
const Closing: SheetState = { phase: 'closing', isWanted: false };

export function nextSheetState(state: SheetState, event: SheetEvent): [SheetState, SheetEffect?] {
  const { phase, isWanted } = state;
  switch (event) {
    case 'show':
      return phase === 'closed' ? [Requested, 'present'] : [{ phase, isWanted: true }];
    case 'hide':
      return phase === 'open' ? [Closing, 'dismiss'] : [{ phase, isWanted: false }];
    case 'entering':
      if (phase !== 'requested') return [state];
      return isWanted ? [Open] : [Closing, 'dismiss'];
    case 'leaving':
      return [phase === 'open' ? Closing : state];
    case 'gone':
      if (phase === 'closed') return [state];
      return phase === 'closing' && isWanted ? [Requested, 'present'] : [Closed, 'report'];
  }
}
