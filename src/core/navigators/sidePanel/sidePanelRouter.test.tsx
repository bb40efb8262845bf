/*
 * Drives the router without drawing anything: a list of actions is applied to the initial state,
 * and the remaining routes are compared as short strings. The logger is replaced, so that warnings
 * can be counted.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { sidePanelRouter } from './sidePanelRouter';

/**
 * Jest lets a mock factory use an outer variable only if its name starts with "mock".
 */
const mockWarn = jest.fn();
// The factory runs while the router is imported, before `mockWarn` has its value. The arrow
// function around it puts off reading it until a warning is given.
jest.mock('#/foundation/logging', () => ({
  EventIds: {},
  log: { getInstance: () => ({ warn: (message: string) => mockWarn(message) }) },
}));

type Action = Parameters<ReturnType<typeof sidePanelRouter>['getStateForAction']>[1];
const config = { routeNames: ['Main', 'A', 'B'], routeParamList: {}, routeGetIdList: {} };
const to = (name: string, params?: object) => CommonActions.navigate(name, params);

/**
 * A route with parameters comes out as its name followed by their JSON, such as A{"id":2}.
 */
function routesAfter(actions: Action[], isEnabled = true) {
  const router = sidePanelRouter({ isEnabled: () => isEnabled });
  let state = router.getInitialState(config);
  for (const action of actions) {
    // An action that the router can't handle gives null, and the state then stays as it was.
    // Rehydrating completes a partial state before the next action.
    state = router.getRehydratedState(router.getStateForAction(state, action, config) ?? state, config);
  }
  return state.routes.map(({ name, params }) => name + (params ? JSON.stringify(params) : ''));
}

test.each<[string, Action[], string[]]>([
  ['a second side screen replaces the first', [to('A'), to('B', { id: 1 })], ['Main', 'B{"id":1}']],
  ['back closes the panel', [to('A'), to('B'), CommonActions.goBack()], ['Main']],
  ['the main screen’s name closes the panel', [to('A'), to('Main')], ['Main']],
  ['the screen in front gets new parameters', [to('A'), to('A', { id: 2 })], ['Main', 'A{"id":2}']],
  ['another navigator’s screen changes nothing', [to('Elsewhere'), to('A')], ['Main', 'A']],
])('%s', (_, actions, routes) => expect(routesAfter(actions)).toEqual(routes));

test('any other action is carried out with a warning, and the main screen survives it', () => {
  // The pop removes A and leaves Main, so B then opens beside it.
  expect(routesAfter([to('A'), StackActions.pop(), to('B')])).toEqual(['Main', 'B']);
  // The whole list of calls is compared, so the navigations around the pop must not warn.
  expect(mockWarn.mock.calls).toEqual([['Unhandled action type: POP']]);
});

test('switched off, it is an ordinary stack', () => {
  expect(routesAfter([to('A'), to('B')], false)).toEqual(['Main', 'A', 'B']);
});

test('a screen name is required', () => {
  expect(() => routesAfter([to('')])).toThrow('Screen name is required');
});
