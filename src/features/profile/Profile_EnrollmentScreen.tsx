import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_EnrollmentScreen = () => <PlaceholderScreen name="Profile_EnrollmentScreen" />;
