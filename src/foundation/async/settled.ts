/** For a request whose failure shows elsewhere: the client has logged it, and a watched query holds it as its error. */
export const settled = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    () => undefined,
  );
