import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { returnToRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';
import { ExploreLocationMap } from './ExploreLocationMap';
import { LocationSearchTexts } from './LocationSearchTexts';

type Props = StackScreenProps<RootRouteParams, 'Root_LocationSearchByMapScreen'>;

export function Root_LocationSearchByMapScreen({ route: { params } }: Props) {
  const { t } = useTranslation();
  const { callerRouteName, callerRouteParam, initialLocation } = params;
  return (
    <View style={styles.page}>
      <FullScreenHeader
        title={t(LocationSearchTexts.mapSelection.header.title)}
        leftButton={{ type: 'back' }}
      />
      <ExploreLocationMap
        initialLocation={initialLocation}
        onLocationSelect={(location) => returnToRoute(callerRouteName, { [callerRouteParam]: location })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
