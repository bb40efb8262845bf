export { isSecretName, Mask, maskSecrets, maskSecretsInText } from './maskSecrets';
