/** A place that boat tickets are sold to and from. */
export interface Harbor {
  /** That of its stop place. */
  id: string;
  name: string;
  latitude?: number;
  longitude?: number;
  /** Whether the way there needs no ticket, as the operator has set for some connections. */
  isFree?: boolean;
}
