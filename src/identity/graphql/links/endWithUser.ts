import { ApolloLink, Observable } from '@apollo/client';

/**
 * Stops a request when its user goes, and never answers it. Whatever was to follow, be it the next step,
 * a toast or a change of screen, would meet the next user, and an error would be told to them too.
 */
export const endWithUser = (getUserSignal: () => AbortSignal) =>
  new ApolloLink(
    (operation, forward) =>
      new Observable((observer) => {
        const user = getUserSignal();
        if (user.aborted) return undefined;
        const request = forward(operation).subscribe({
          next: (result) => observer.next(result),
          error: (error: unknown) => observer.error(error),
          complete: () => observer.complete(),
        });
        const stop = () => request.unsubscribe();
        user.addEventListener('abort', stop);
        return () => {
          user.removeEventListener('abort', stop);
          stop();
        };
      }),
  );
