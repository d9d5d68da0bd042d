import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_FareContractsScreen = () => <PlaceholderScreen name="Profile_FareContractsScreen" />;
