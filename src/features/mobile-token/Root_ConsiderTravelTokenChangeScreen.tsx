import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ConsiderTravelTokenChangeScreen = () => (
  <PlaceholderScreen name="Root_ConsiderTravelTokenChangeScreen" />
);
