import { linkTo } from '../../website/pages';

const sameInAllLanguages = (value: string) => [{ lang: 'nob', value }];

export const createLinks = (sandboxUrl: string) => ({
  ticketingInfo: linkTo(sandboxUrl, 'tickets'),
  termsInfo: linkTo(sandboxUrl, 'terms'),
  inspectionInfo: linkTo(sandboxUrl, 'inspection'),
  refundInfo: linkTo(sandboxUrl, 'refunds'),
  flexTransportInfo: linkTo(sandboxUrl, 'on-demand'),
  dataSharingInfo: linkTo(sandboxUrl, 'data-sharing'),
  appA11yStatement: linkTo(sandboxUrl, 'accessibility'),
  iosStoreListing: linkTo(sandboxUrl, 'app'),
  androidStoreListing: linkTo(sandboxUrl, 'app'),
  externalRealtimeMap: linkTo(sandboxUrl, 'realtime-map'),
  mobilityTermsUrl: linkTo(sandboxUrl, 'mobility-terms'),
  tileServerBaseUrl: sameInAllLanguages(`${sandboxUrl}/map-server/vehicles/`),
  mapboxSpriteUrl: sameInAllLanguages(`${sandboxUrl}/map-server/sprites/`),
});
