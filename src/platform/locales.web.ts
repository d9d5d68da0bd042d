/** The browser names them with texts such as "nb-NO" and "en". */
export const getPreferredLocales = () =>
  navigator.languages.map((tag) => {
    const { language, region } = new Intl.Locale(tag);
    return { languageCode: language, countryCode: region ?? null };
  });

export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}
