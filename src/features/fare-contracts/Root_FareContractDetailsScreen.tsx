import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_FareContractDetailsScreen = () => (
  <PlaceholderScreen name="Root_FareContractDetailsScreen" />
);
