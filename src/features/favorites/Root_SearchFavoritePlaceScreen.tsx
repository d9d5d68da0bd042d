import { Keyboard, View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { AddEditFavoriteTexts } from '@/core/translations/AddEditFavoriteTexts';
import { useTranslation } from '@/core/translations/commons';
import { LocationSearchContent } from '@/features/location/search/LocationSearchContent';
import type { LocationSearchValue } from '@/features/location/search/useLocationSearchValue';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';

/** Where adding a favourite place begins. */
export function Root_SearchFavoritePlaceScreen() {
  const { t } = useTranslation();
  const { label, placeholder } = AddEditFavoriteTexts.fields.location;

  function openForm(place: LocationSearchValue) {
    if (place.resultType === 'journey') return;
    Keyboard.dismiss();
    openRoute('Root_AddEditFavoritePlaceScreen', { searchLocation: place });
  }

  return (
    <View style={styles.page}>
      <FullScreenHeader title={t(AddEditFavoriteTexts.header.title)} leftButton={{ type: 'close' }} />
      <LocationSearchContent
        label={t(label)}
        placeholder={t(placeholder)}
        favoriteChipTypes={[]}
        onSelect={openForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
