import type { StyleProp, ViewStyle } from 'react-native';
import type { ServiceJourneyDeparture } from '../types';

interface DeparturesWidgetProps {
  onEditFavouriteDeparture: () => void;
  onAddFavouriteDeparture: () => void;
  onPressDeparture: (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;
  style?: StyleProp<ViewStyle>;
}

export const DeparturesWidget = (_: DeparturesWidgetProps) => null;
