import type { Ref } from 'react';
import type { View } from 'react-native';
import type { Location } from '@/core/location/types';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { Swap } from '@/ui/theme/icons/actions';
import { Location as Position } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { TripPlaceTexts } from './TripPlaceTexts';

interface TripPlaceFieldsProps {
  from?: Location;
  to?: Location;
  /** Gets the places that are picked, as `fromLocation` and `toLocation`. */
  callerRouteName: 'Dashboard_RootScreen' | 'Dashboard_TripSearchScreen';
  isUpdatingPosition?: boolean;
  onPressPosition: () => void;
  onPressSwap: () => void;
  /** Of the first field. */
  focusRef?: Ref<View>;
}

/** Where the journey goes from and to. */
export function TripPlaceFields({
  from,
  to,
  callerRouteName,
  isUpdatingPosition,
  onPressPosition,
  onPressSwap,
  focusRef,
}: TripPlaceFieldsProps) {
  const { t } = useTranslation();
  const { departurePicker, destinationPicker, locationButton, swapButton } = TripPlaceTexts;

  const openLocationSearch = (callerRouteParam: 'fromLocation' | 'toLocation', initialLocation?: Location) =>
    openRoute('Root_LocationSearchByTextScreen', {
      label: t(callerRouteParam === 'fromLocation' ? departurePicker.label : destinationPicker.label),
      callerRouteName,
      callerRouteParam,
      initialLocation,
      includeJourneyHistory: true,
      onlyStopPlacesCheckboxInitialState: false,
    });

  return (
    <Section>
      <LocationInputSectionItem
        label={t(departurePicker.label)}
        location={from}
        updatingLocation={isUpdatingPosition}
        accessibilityLabel={t(departurePicker.a11yLabel) + screenReaderPause}
        accessibilityHint={t(departurePicker.a11yHint) + screenReaderPause}
        onPress={() => openLocationSearch('fromLocation', from)}
        focusRef={focusRef}
        icon={<ThemeIcon svg={Position} />}
        onIconPress={onPressPosition}
        iconAccessibility={accessibilityProps({
          role: 'button',
          label: t(locationButton.a11yLabel[from?.resultType === 'geolocation' ? 'update' : 'use']),
        })}
        testID="searchFromButton"
      />
      <LocationInputSectionItem
        label={t(destinationPicker.label)}
        location={to}
        accessibilityLabel={t(destinationPicker.a11yLabel) + screenReaderPause}
        onPress={() => openLocationSearch('toLocation', to)}
        icon={<ThemeIcon svg={Swap} />}
        onIconPress={onPressSwap}
        iconAccessibility={accessibilityProps({
          role: 'button',
          label: t(swapButton.a11yLabel) + screenReaderPause,
        })}
        testID="searchToButton"
      />
    </Section>
  );
}
