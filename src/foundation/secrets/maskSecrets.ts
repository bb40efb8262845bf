export const Mask = '***';

const SecretName = '(?:token|password|secret|authorization|cookie|code_?verifier)';
const SecretNameEnd = new RegExp(`${SecretName}$`, 'i');

export const isSecretName = (name: string) => SecretNameEnd.test(name);

// Texts may be JSON, also JSON inside JSON, so a value ends at a quote or at the backslash before one.
const Query = /\?[^\s"'<>\\#?]+/g;
const SignatureParameter = /[?&][\w-]*(?:signature|sig|credential)=/i;
const SecretsInText = [
  /(\bBearer )[\w.~+/=-]+/gi,
  /()\beyJ[\w-]{4,}\.[\w-]{4,}\.[\w-]*/g,
  new RegExp(`(${SecretName}=|[?&]code=)[^\\s"'<>\\\\#&]+`, 'gi'),
  // The same in an address that is itself the value of a parameter.
  new RegExp(`((?:${SecretName}|signature)%3D)(?:(?!%26)[^\\s"'<>\\\\#&])+`, 'gi'),
];
const JsonMember = new RegExp(`(${SecretName}(\\\\*)"\\s*:\\s*\\2").*?(?<!\\\\)(\\2")`, 'gi');

/** Takes out bearer values, secret parameters and JSON members, and the query of signed addresses. */
export function maskSecretsInText(text: string) {
  const unsigned = text.replace(Query, (query) => (SignatureParameter.test(query) ? `?${Mask}` : query));
  return SecretsInText.reduce((rest, secret) => rest.replace(secret, `$1${Mask}`), unsigned).replace(
    JsonMember,
    `$1${Mask}$3`,
  );
}

const MaxDepth = 12;
/** Bounds the work when somebody hands over a client or a component with all that hangs on it. */
const MaxObjects = 500;

function keysOf(value: object) {
  const keys = Object.keys(value);
  if (!(value instanceof Error) && !/Error|Exception/.test(Object.prototype.toString.call(value)))
    return keys;
  const hidden = ['name', 'message', 'stack', 'code', 'cause', 'errors'].filter((key) => key in value);
  return [...new Set([...keys, ...hidden])];
}

/**
 * A copy that may leave the device: plain data without secrets, errors as records of their fields.
 * It never throws, and its result can always be written as JSON.
 */
export function maskSecrets(root: unknown): unknown {
  const ancestors: object[] = [];
  let objects = 0;

  function copyMember(owner: object, key: string) {
    try {
      const value = (owner as Record<string, unknown>)[key];
      // Whether there is a token at all is no secret, and helps to read a record.
      return isSecretName(key) && value && value !== true ? Mask : copy(value);
    } catch {
      return '[Unreadable]';
    }
  }

  function copy(value: unknown): unknown {
    if (typeof value === 'string') return maskSecretsInText(value);
    if (typeof value === 'bigint') return String(value);
    if (typeof value === 'function') return undefined;
    if (typeof value !== 'object' || value === null) return value;
    if (value instanceof Date || value instanceof URL) return copy(value.toJSON());
    if (ArrayBuffer.isView(value)) return '[Binary]';
    if (ancestors.includes(value)) return '[Circular]';
    if (ancestors.length >= MaxDepth || ++objects > MaxObjects) return '[Truncated]';

    const members = keysOf(value);
    ancestors.push(value);
    const entries = members.map((key) => [key, copyMember(value, key)] as const);
    ancestors.pop();
    return Array.isArray(value) ? entries.map(([, item]) => item) : Object.fromEntries(entries);
  }

  return copyMember({ root }, 'root');
}
