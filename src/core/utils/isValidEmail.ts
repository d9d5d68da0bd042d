const AT_SIGN_BETWEEN_NAME_AND_DOMAIN = /[a-z0-9æøå!#$%&'*+/=?^_`{|}~-]@[a-z0-9]/;

/** Tells addresses that can't be meant, such as those without an "@". The server judges the others. */
export const isValidEmail = (email: string) => AT_SIGN_BETWEEN_NAME_AND_DOMAIN.test(email.toLowerCase());
