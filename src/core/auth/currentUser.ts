let userId: string | undefined;
let idToken: string | undefined;

/** The id of whoever uses the app, logged in or anonymous, for code outside the components. */
export const getCurrentUserIdGlobal = () => userId;

/** The id token of that user, once there is one. */
export const getIdTokenGlobal = () => idToken;

/** The former user's token goes at the same moment. */
export function setCurrentUserId(newUserId: string) {
  userId = newUserId;
  idToken = undefined;
}

export function setCurrentIdToken(newIdToken: string) {
  idToken = newIdToken;
}
