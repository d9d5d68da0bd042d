import type { ServiceJourneyDeparture } from '@/features/departures/types';
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export interface TravelAidScreenProps {
  serviceJourneyDeparture: ServiceJourneyDeparture;
  goBack: () => void;
}

export const TravelAidScreenComponent = (_: TravelAidScreenProps) => (
  <PlaceholderScreen name="TravelAidScreen" />
);
