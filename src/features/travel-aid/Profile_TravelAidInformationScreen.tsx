import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_TravelAidInformationScreen = () => (
  <PlaceholderScreen name="Profile_TravelAidInformationScreen" />
);
