import type { StackScreenProps } from '@react-navigation/stack';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { SelectTravelTokenScreenComponent } from './SelectTravelTokenScreenComponent';

type Props = StackScreenProps<RootRouteParams, 'Root_SelectTravelTokenScreen'>;

export const Root_SelectTravelTokenScreen = ({ navigation }: Props) => (
  <SelectTravelTokenScreenComponent onAfterSave={navigation.goBack} />
);
