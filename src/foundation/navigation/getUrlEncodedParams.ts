import { isSecretName, Mask, maskSecretsInText } from '#/foundation/secrets';

/** Of somebody who is invited, and may not even be a member. */
const MailAddress = /\S+@\S+/g;

const isPrintable = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

function toText(value: unknown) {
  if (Array.isArray(value)) return value.filter(isPrintable).join(',');
  return isPrintable(value) ? String(value) : undefined;
}

// Half of a surrogate pair, as a cut-off emoji leaves it, would make the encoding throw.
const encode = (text: string) => encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, '\ufffd'));

const mask = (text: string) => maskSecretsInText(text).replace(MailAddress, Mask);

/** The result goes into logs, analytics and request headers, so what is private is masked and records left out. */
export const getUrlEncodedParams = (params: object) =>
  Object.entries(params)
    .flatMap(([key, value]) => {
      const text = toText(value);
      if (text === undefined) return [];
      return `${encode(key)}=${encode(isSecretName(key) ? Mask : mask(text))}`;
    })
    .join('&');
