/** On a phone all scripts come with the app. */
export const canLoadNewPage = async () => false;
export const loadNewPage = () => undefined;
