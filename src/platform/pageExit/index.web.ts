import type { AskBeforePageExit } from './types';

export const askBeforePageExit: AskBeforePageExit = () => {
  const ask = (event: BeforeUnloadEvent) => event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
};
