import { editionSettings } from '@/core/translations/editionSettings';

/** The samples with a link lead there. */
export const webSite = {
  text: `Go to ${editionSettings.webDomain}`,
  url: `https://${editionSettings.webDomain}`,
};
