/** What the operator's configuration consists of. The checks that come with the types stand in `schemas/`. */
export type * from './schemas/appSettings';
export type * from './schemas/fareProductTypes';
export type * from './schemas/languageAndText';
export type * from './schemas/mobility';
export type * from './schemas/referenceData';
export type * from './schemas/salesSettings';
export type * from './schemas/transportModes';
export type * from './schemas/travelSearch';
