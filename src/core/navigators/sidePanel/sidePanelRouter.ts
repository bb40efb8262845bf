/*
 * Wraps the ordinary stack router and changes only how it answers NAVIGATE, by rewriting the
 * action before passing it on. Going back and other actions keep their usual effect, the latter
 * with a warning.
 */
import { StackActions, StackRouter, type StackRouterOptions } from '@react-navigation/native';
import { EventIds, log } from '#/foundation/logging';

export type SidePanelRouterOptions = StackRouterOptions & { isEnabled: () => boolean };

const logger = log.getInstance('StackWithSidePanelNavigator');

/** A stack that holds the main screen and at most one beside it, for as long as `isEnabled` says so. */
export function sidePanelRouter({
  isEnabled,
  ...options
}: SidePanelRouterOptions): ReturnType<typeof StackRouter> {
  const stack = StackRouter(options);
  return {
    ...stack,
    getStateForAction(state, action, config) {
      // Applies the given action, or the original one, to the unchanged state.
      const asStack = (stackAction = action) => stack.getStateForAction(state, stackAction, config);
      if (action.type === 'GO_BACK') return asStack();
      if (action.type !== 'NAVIGATE') {
        logger.warn(`Unhandled action type: ${action.type}`, EventIds.RouteUpdated);
        return asStack();
      }

      const { name, params } = action.payload;
      if (!name) throw new Error('Screen name is required');
      // Asked at each action, so a change of layout counts from the next navigation on.
      if (!isEnabled()) return asStack();
      if (name === state.routes[0]?.name)
        return asStack({ ...action, payload: { ...action.payload, pop: true } });
      // From Main and A, a call for B replaces A. With only Main there is nothing to replace and B
      // is pushed, while a call for A again keeps the route and updates its parameters.
      const showsAnother = state.index > 0 && name !== state.routes[state.index]?.name;
      return asStack(showsAnother ? StackActions.replace(name, params) : action);
    },
  };
}
