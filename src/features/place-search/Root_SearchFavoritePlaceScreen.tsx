import { Keyboard } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { AddEditFavoriteTexts } from '@/features/favorites/AddEditFavoriteTexts';
import type { LocationSearchValue } from '@/features/location/useLocationSearchValue';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';
import { LocationSearchContent } from './LocationSearchContent';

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
    <KeyboardRoom style={styles.page}>
      <FullScreenHeader title={t(AddEditFavoriteTexts.header.title)} leftButton={{ type: 'close' }} />
      <LocationSearchContent
        label={t(label)}
        placeholder={t(placeholder)}
        favoriteChipTypes={[]}
        onSelect={openForm}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
