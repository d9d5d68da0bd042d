import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useOnlySingleLocation } from '@/features/location/useLocationSearchValue';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { FavoriteIcon } from '@/ui/components/FavoriteIcon';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ButtonSectionItem } from '@/ui/components/sections/ButtonSectionItem';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { useFollowedValue } from '@/ui/components/useFollowedValue';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm, Delete } from '@/ui/theme/icons/actions';
import { AddEditFavoriteTexts } from './AddEditFavoriteTexts';
import { EmojiSheet } from './EmojiSheet';
import { useFavoritesContext } from './FavoritesContext';

type Props = StackScreenProps<RootRouteParams, 'Root_AddEditFavoritePlaceScreen'>;

export function Root_AddEditFavoritePlaceScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { open: openBottomSheet } = useBottomSheetContext();
  const { addFavoriteLocation, updateFavoriteLocation, removeFavoriteLocation } = useFavoritesContext();
  const { editItem } = route.params;

  const [emoji, setEmoji] = useFollowedValue(editItem?.emoji);
  const [name, setName] = useState(editItem?.name ?? '');
  const place = useOnlySingleLocation('searchLocation', editItem?.location);
  // Where the traveller is now is no place to come back to.
  const placeToSave = place?.resultType === 'geolocation' ? undefined : place;
  const [message, setMessage] = useState<string>();
  if (message && placeToSave) setMessage(undefined);
  const [isSaving, setIsSaving] = useState(false);
  const iconFieldRef = useRef<View>(null);

  const { header, fields, emojiSheet, delete: deleteTexts } = AddEditFavoriteTexts;

  const openLocationSearch = () =>
    openRoute('Root_LocationSearchByTextScreen', {
      callerRouteName: route.name,
      callerRouteParam: 'searchLocation',
      label: t(fields.location.label),
      favoriteChipTypes: ['location', 'map'],
      initialLocation: place,
      onlyStopPlacesCheckboxInitialState: false,
    });

  function openEmojiSheet() {
    Keyboard.dismiss();
    const { smileys, people, animals, food, activities, travel, objects, symbols } = emojiSheet.categories;
    openBottomSheet(
      () => (
        <EmojiSheet
          localizedCategories={[smileys, people, animals, food, activities, travel, objects, symbols].map(t)}
          closeOnSelect
          onEmojiSelected={setEmoji}
        />
      ),
      iconFieldRef,
    );
  }

  async function save() {
    if (!placeToSave) return setMessage(t(AddEditFavoriteTexts.save.notSelectedFromError));
    const favorite = { name: name || placeToSave.name, location: placeToSave, emoji };
    setIsSaving(true);
    try {
      if (editItem) await updateFavoriteLocation({ ...favorite, id: editItem.id });
      else await addFavoriteLocation(favorite);
      Keyboard.dismiss();
      navigation.popToTop();
    } catch (error) {
      notifyBugsnag(error);
      setIsSaving(false);
    }
  }

  const askToDelete = (id: string) =>
    destructiveAlert({
      alertTitleString: t(deleteTexts.label),
      alertMessageString: t(deleteTexts.confirmWarning),
      cancelAlertString: t(AddEditFavoriteTexts.cancel.label),
      confirmAlertString: t(deleteTexts.label),
      destructiveArrowFunction: () =>
        removeFavoriteLocation(id).then(() => navigation.goBack(), notifyBugsnag),
    });

  return (
    <View style={styles.page}>
      <FullScreenHeader
        title={t(editItem ? header.titleEdit : header.title)}
        leftButton={{ type: editItem ? 'close' : 'back' }}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ScreenReaderAnnouncement message={message} />
        {message ? <MessageInfoBox type="error" message={message} /> : null}
        <Section>
          <LocationInputSectionItem
            label={t(fields.location.label)}
            accessibilityLabel={t(fields.location.label)}
            location={place}
            onPress={openLocationSearch}
            testID="locationSearchButton"
          />
          <TextInputSectionItem
            label={t(fields.name.label)}
            value={name}
            onChangeText={setName}
            placeholder={t(fields.name.placeholder)}
            accessibilityHint={t(fields.name.a11yHint)}
            autoCapitalize="sentences"
            testID="nameInput"
          />
        </Section>
        <View style={styles.iconRow}>
          <Section style={styles.half}>
            <ButtonSectionItem
              label={t(fields.icon.label)}
              value={<FavoriteIcon favorite={{ emoji }} />}
              icon="expand-more"
              onPress={openEmojiSheet}
              focusRef={iconFieldRef}
              testID="iconButton"
              {...accessibilityProps({
                role: 'button',
                label: t(fields.icon.a11yLabel),
                hint: t(fields.icon.a11yHint),
              })}
            />
          </Section>
          {emoji ? (
            <Button
              mode="tertiary"
              type="small"
              backgroundColor={theme.color.background.neutral[1]}
              text={t(emojiSheet.rightButton)}
              onPress={() => setEmoji(undefined)}
            />
          ) : null}
        </View>
      </ScrollView>
      <FullScreenFooter avoidKeyboard>
        <View style={styles.buttons}>
          {editItem ? (
            <Button
              expanded
              text={t(deleteTexts.label)}
              interactiveColor={theme.color.interactive.destructive}
              rightIcon={{ svg: Delete }}
              onPress={() => askToDelete(editItem.id)}
              testID="deleteButton"
            />
          ) : null}
          <Button
            expanded
            text={t(AddEditFavoriteTexts.save.label)}
            interactiveColor={theme.color.interactive[0]}
            rightIcon={{ svg: Confirm }}
            loading={isSaving}
            onPress={save}
            testID="saveButton"
          />
        </View>
      </FullScreenFooter>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { padding: spacing.medium, gap: spacing.medium },
  iconRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  half: { width: '50%' },
  buttons: { gap: spacing.small, paddingTop: spacing.small },
}));
