export interface AdUnitProps {
  /** As the advertisers' service knows the place. */
  unitId: string;
  width: number;
  height: number;
  /** What it says of itself: nobody is to take it for the shop's own. */
  label: string;
}
