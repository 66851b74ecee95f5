/** How far a business is, as it is written on its card and on its page. */
export interface TravelEstimate {
  distanceKm: number;
  /** Such as "1.2 km away". */
  distanceLabel: string;
  /** Such as "14 min walk". */
  walkingLabel: string;
  /** Such as "2 min drive". */
  drivingLabel: string;
}
