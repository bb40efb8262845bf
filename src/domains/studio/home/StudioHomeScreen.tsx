/*
 * Joins the home screen to its live store, while the template takes whatever store it is given.
 */
import { StudioHomeScreenTemplate } from './StudioHomeScreenTemplate';
import { useStudioHomeScreenStore } from './useStudioHomeScreenStore';

export function StudioHomeScreen() {
  return <StudioHomeScreenTemplate store={useStudioHomeScreenStore()} />;
}
