import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_SelectStartScreenScreen = () => (
  <PlaceholderScreen name="Profile_SelectStartScreenScreen" />
);
