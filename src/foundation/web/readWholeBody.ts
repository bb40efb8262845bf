/** The phone's `fetch` hands over a body that was cut off as if it were whole. */
export async function readWholeBody(response: Response) {
  const body = await response.arrayBuffer();
  const announced = Number(response.headers.get('Content-Length'));
  // The length of a compressed answer says nothing about what it holds.
  const isCut = !response.headers.has('Content-Encoding') && body.byteLength < announced;
  if (isCut) throw new TypeError('The network connection was lost.');
  return body;
}
