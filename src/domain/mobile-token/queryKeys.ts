/** Every query about the travel token begins with it. Resetting them all starts the token anew. */
export const MOBILE_TOKEN_QUERY_KEY = 'mobileToken';
export const LOAD_NATIVE_TOKEN_QUERY_KEY = 'loadNativeToken';
export const LIST_REMOTE_TOKENS_QUERY_KEY = 'listRemoteTokens';
export const GET_TOKEN_TOGGLE_DETAILS_QUERY_KEY = 'getTokenToggleDetails';

export const getNativeTokenKey = (userId?: string) => [
  MOBILE_TOKEN_QUERY_KEY,
  LOAD_NATIVE_TOKEN_QUERY_KEY,
  userId,
];

export const getRemoteTokensKey = (userId?: string, tokenId?: string, secureContainer?: string) => [
  MOBILE_TOKEN_QUERY_KEY,
  LIST_REMOTE_TOKENS_QUERY_KEY,
  userId,
  tokenId,
  secureContainer,
];
