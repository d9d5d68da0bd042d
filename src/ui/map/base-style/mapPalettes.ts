/** The base map's colours: what each is for, and how it looks by day and by night. */
export interface MapPalette {
  land: string;
  landLine: string;
  water: string;
  waterway: string;
  waterShadow: string;
  landcoverSnow: string;
  landcover: string;
  field: string;
  wood: string;
  airport: string;
  publicGround: string;
  glacier: string;
  sand: string;
  wetland: string;
  hillShadow: string;
  hillHighlight: string;
  /** At zoom 14 and 16. */
  building: [string, string];
  buildingEdge: string;
  /** A stronger line around each house, by day. */
  buildingOutline?: string;

  road: string;
  roadCase: string;
  /** Paths, and streets seen from afar. */
  path: string;
  bridge: string;
  bridgeMainRoad: string;
  bridgeTrackCase: string;
  tunnel: string;
  tunnelMainRoad: string;
  tunnelMinorStreet: string;
  tunnelLimitedStreet: string;
  tunnelCase: string;
  tunnelMinorCase: string;
  tunnelMotorwayCase: string;
  tunnelTrackCase: string;

  /** At zoom 12 and 16. */
  rail: [string, string];
  subway: string;
  railTunnel: string;
  ferry: string;
  countryBorder: string;
  regionBorder: string;
  /** At zoom 6 and 8. */
  borderHalo: [string, string];

  label: string;
  labelHalo: string;
  ferryLabelHalo: string;
  placeHalo: string;
  houseNumber: string;
  shieldText: Record<'black' | 'yellow' | 'orange' | 'blue' | 'other', string>;
}

export const darkPalette: MapPalette = {
  land: 'hsl(200, 20%, 15%)',
  landLine: 'hsl(200, 20%, 15%)',
  water: 'hsl(200, 50%, 17%)',
  waterway: 'hsl(200, 50%, 25%)',
  waterShadow: 'hsl(190, 40%, 20%)',
  landcoverSnow: 'hsl(190, 20%, 61%)',
  landcover: 'hsl(125, 20%, 25%)',
  field: 'hsl(125, 12%, 24%)',
  wood: 'hsl(125, 13%, 26%)',
  airport: 'hsl(200, 20%, 18%)',
  publicGround: 'hsl(200, 20%, 18%)',
  glacier: 'hsl(190, 20%, 20%)',
  sand: 'hsl(55, 20%, 28%)',
  wetland: 'hsla(125, 15%, 28%, 0.5)',
  hillShadow: 'hsl(200, 20%, 10%)',
  hillHighlight: 'hsl(0, 0%, 0%)',
  building: ['hsl(200, 20%, 18%)', 'hsl(200, 20%, 18%)'],
  buildingEdge: 'hsl(200, 10%, 10%)',

  road: 'hsl(200, 10%, 25%)',
  roadCase: 'hsl(200, 10%, 15%)',
  path: 'hsl(200, 10%, 30%)',
  bridge: 'hsl(200, 10%, 35%)',
  bridgeMainRoad: 'hsl(200, 10%, 25%)',
  bridgeTrackCase: 'hsl(50, 100%, 40%)',
  tunnel: 'hsla(200, 10%, 20%, 0.6)',
  tunnelMainRoad: 'hsla(200, 10%, 20%, 0.6)',
  tunnelMinorStreet: 'hsl(0, 0%, 0%)',
  tunnelLimitedStreet: 'hsl(35, 14%, 10%)',
  tunnelCase: 'hsl(200, 10%, 30%)',
  tunnelMinorCase: 'hsl(200, 10%, 30%)',
  tunnelMotorwayCase: 'hsl(200, 10%, 30%)',
  tunnelTrackCase: 'hsl(200, 10%, 30%)',

  rail: ['hsl(100, 0%, 47%)', 'hsl(100, 0%, 37%)'],
  subway: '#bbaba5',
  railTunnel: 'hsla(100, 10%, 70%, 0.8)',
  ferry: 'hsl(195, 40%, 30%)',
  countryBorder: 'hsl(200, 10%, 50%)',
  regionBorder: 'hsl(200, 10%, 60%)',
  borderHalo: ['hsl(100, 10%, 90%)', 'hsl(100, 40%, 90%)'],

  label: 'hsl(200, 10%, 80%)',
  labelHalo: 'hsl(0, 0%, 0%)',
  ferryLabelHalo: 'hsl(190, 60%, 15%)',
  placeHalo: 'hsl(100, 0%, 15%)',
  houseNumber: 'hsl(200, 20%, 50%)',
  shieldText: {
    black: 'hsl(100, 10%, 20%)',
    yellow: 'hsl(50, 81%, 74%)',
    orange: 'hsl(25, 73%, 63%)',
    blue: 'hsl(230, 40%, 58%)',
    other: 'hsl(190, 20%, 75%)',
  },
};

export const lightPalette: MapPalette = {
  land: 'hsl(200, 30%, 95%)',
  landLine: 'hsl(190, 20%, 95%)',
  water: 'hsl(200, 40%, 80%)',
  waterway: 'hsl(190, 40%, 85%)',
  waterShadow: 'hsl(190, 40%, 70%)',
  landcoverSnow: 'hsl(0, 0%, 100%)',
  landcover: 'hsl(70, 50%, 75%)',
  field: 'hsl(125, 40%, 90%)',
  wood: 'hsl(125, 40%, 85%)',
  airport: 'hsl(100, 10%, 85%)',
  publicGround: 'hsl(200, 30%, 95%)',
  glacier: 'hsl(200, 70%, 93%)',
  sand: 'hsl(55, 50%, 90%)',
  wetland: 'hsl(125, 40%, 83%)',
  hillShadow: 'hsl(200, 20%, 50%)',
  hillHighlight: 'hsl(0, 0%, 100%)',
  building: ['hsl(200, 30%, 95%)', 'hsl(200, 30%, 93%)'],
  buildingEdge: 'hsl(200, 30%, 90%)',
  buildingOutline: 'hsl(200, 10%, 80%)',

  road: 'hsl(0, 0%, 100%)',
  roadCase: 'hsl(200, 20%, 87%)',
  path: 'hsl(0, 0%, 100%)',
  bridge: 'hsl(0, 0%, 100%)',
  bridgeMainRoad: 'hsl(0, 0%, 100%)',
  bridgeTrackCase: 'hsl(200, 20%, 87%)',
  tunnel: 'hsla(200, 10%, 90%, 0.6)',
  tunnelMainRoad: 'hsl(0, 0%, 100%)',
  tunnelMinorStreet: 'hsl(0, 0%, 100%)',
  tunnelLimitedStreet: 'hsl(35, 14%, 93%)',
  tunnelCase: 'hsl(200, 20%, 75%)',
  tunnelMinorCase: 'hsl(230, 19%, 75%)',
  tunnelMotorwayCase: 'hsl(0, 0%, 100%)',
  tunnelTrackCase: 'hsl(50, 100%, 40%)',

  rail: ['hsl(200, 8%, 68%)', 'hsl(200, 8%, 62%)'],
  subway: 'hsl(16, 14%, 60%)',
  railTunnel: 'hsla(200, 10%, 90%, 0.6)',
  ferry: 'hsl(195, 50%, 60%)',
  countryBorder: 'hsl(200, 15%, 55%)',
  regionBorder: 'hsl(200, 15%, 65%)',
  borderHalo: ['hsl(200, 30%, 92%)', 'hsl(200, 30%, 88%)'],

  label: 'hsl(200, 20%, 32%)',
  labelHalo: 'hsl(0, 0%, 100%)',
  ferryLabelHalo: 'hsl(200, 40%, 88%)',
  placeHalo: 'hsl(0, 0%, 100%)',
  houseNumber: 'hsl(200, 15%, 55%)',
  shieldText: {
    black: 'hsl(200, 20%, 25%)',
    yellow: 'hsl(45, 90%, 28%)',
    orange: 'hsl(25, 80%, 35%)',
    blue: 'hsl(215, 70%, 40%)',
    other: 'hsl(200, 20%, 30%)',
  },
};
