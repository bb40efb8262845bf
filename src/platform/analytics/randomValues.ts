import { getRandomValues } from 'expo-crypto';

// The analytics library makes its first ids while it loads, and the phone's engine has no `crypto`.
const scope = globalThis as { crypto?: { getRandomValues?: unknown } };
(scope.crypto ??= {}).getRandomValues ??= getRandomValues;
