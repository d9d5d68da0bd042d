import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_DefaultUserProfileScreen = () => (
  <PlaceholderScreen name="Profile_DefaultUserProfileScreen" />
);
