import { HttpError } from '../../kit/http';
import { settings } from '../../kit/settings';
import { isSigned, sign } from '../../kit/signing';
import { defineMemory, type World } from '../../kit/world';

/** Keys are flat file names, so none can lead out of the folder. */
export const ObjectPath = /^\/storage\/(?<key>\w[\w.-]*)$/;

export const DispositionParameter = 'response-content-disposition';

type Address = { url: string; lifeMs: number; issuedAt: number };

/** Addresses of an earlier generation count as expired. */
const issued = defineMemory(() => ({ generation: 0, addresses: new Map<string, Address>() }));

const lifeMsOf = (world: World) => settings(world).addressLifeSeconds * 1000;

const signedText = (key: string, query: URLSearchParams) =>
  JSON.stringify([key, ...['expires', 'generation', DispositionParameter].map((name) => query.get(name))]);

function createAddress(world: World, key: string, parameters: Record<string, string> = {}) {
  const query = new URLSearchParams({
    ...parameters,
    expires: String(Date.now() + lifeMsOf(world)),
    generation: String(issued(world).generation),
  });
  query.set('signature', sign(world, signedText(key, query)));
  return `${world.origin}/storage/${key}?${query.toString()}`;
}

/** The same address for the first half of its life, so that a cache sees no change where there is none. */
export function signedUrl(world: World, key: string) {
  const { addresses } = issued(world);
  const lifeMs = lifeMsOf(world);
  const known = addresses.get(key);
  if (known?.lifeMs === lifeMs && Date.now() - known.issuedAt < lifeMs / 2) return known.url;
  const url = createAddress(world, key);
  addresses.set(key, { url, lifeMs, issuedAt: Date.now() });
  return url;
}

/** The detour through bytes mends half a surrogate pair, which can't be percent-encoded. */
const encodeFileName = (name: string) =>
  encodeURIComponent(Buffer.from(name).toString()).replace(
    /['()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16)}`,
  );

export const downloadUrl = (world: World, key: string, fileName: string) =>
  createAddress(world, key, {
    [DispositionParameter]: `attachment; filename*=UTF-8''${encodeFileName(fileName)}`,
  });

export function requireSignature(world: World, key: string, query: URLSearchParams) {
  if (!isSigned(world, signedText(key, query), query.get('signature')))
    throw new HttpError(403, 'Wrong signature.');
  if (Number(query.get('expires')) < Date.now() || Number(query.get('generation')) < issued(world).generation)
    throw new HttpError(403, 'The address has expired.');
}

export function expireAddresses(world: World) {
  issued(world).generation++;
  issued(world).addresses.clear();
}
