/** Where a chosen vehicle may be ridden and parked. Not drawn yet. */
export const GeofencingZones = (_: { selectedVehicleId: string }) => null;
