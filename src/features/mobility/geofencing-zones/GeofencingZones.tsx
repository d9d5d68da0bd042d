/**
 * Draws nothing, whichever vehicle is selected.
 */
export const GeofencingZones = (_: { selectedVehicleId: string }) => null;
