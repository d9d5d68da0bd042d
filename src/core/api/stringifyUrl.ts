/** The query string comes encoded, as `toQueryString` gives it. */
export const stringifyUrl = (url: string, queryString: string) => `${url}?${queryString}`;
