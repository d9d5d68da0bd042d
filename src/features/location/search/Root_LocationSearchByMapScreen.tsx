import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_LocationSearchByMapScreen = () => (
  <PlaceholderScreen name="Root_LocationSearchByMapScreen" />
);
