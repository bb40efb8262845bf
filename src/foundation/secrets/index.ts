export { isSecretName, Mask, maskSecrets, maskSecretsInText } from './maskSecrets';
export { maskWords } from './maskWords';
