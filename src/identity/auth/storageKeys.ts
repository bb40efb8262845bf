export const SecureStoreV2AuthTokensOnlyKey = 'v2-authTokensOnly';
export const SecureStoreV3UserInfoKey = 'v3-userInfo';
/** A former format, which is only ever deleted. */
export const SecureStoreV2AuthUserInfoKey = 'v2-authUserInfo';
