export interface TimeRange {
  /** Both in milliseconds. */
  startDate?: number;
  endDate?: number;
}

/** The first and the last moment are within. */
export const isWithinTimeRange = ({ startDate = 0, endDate = Infinity }: TimeRange, now: number) =>
  startDate <= now && now <= endDate;
