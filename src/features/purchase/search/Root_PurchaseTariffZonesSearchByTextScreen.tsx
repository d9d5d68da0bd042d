/*
 * Finds a tariff zone for one end of the journey, from the list of zones while the search text is
 * empty and from geocoded places once there is one. findVenues pairs the places with the
 * selectable zones, and both result lists end in the same select function. That puts the zone into
 * the selection with changeZone and opens the map screen with it. The debounced text, not the live
 * one, drives the geocoder and decides what is shown.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TariffZonesTexts } from '@/core/translations/TariffZonesTexts';
import { useDebounce } from '@/core/utils/useDebounce';
import { isAwaitingPlaces } from '@/features/location/geocoderReducer';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useGeocoder } from '@/features/location/useGeocoder';
import { translateErrorType } from '@/features/place-search/translateErrorType';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { changeZone } from '../selection/changeZone';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { useSelectableTariffZones } from '../selection/useSelectableTariffZones';
import { TariffZoneSearchTexts } from '../TariffZoneSearchTexts';
import type { SelectedTariffZone } from '../types';
import { findVenues } from './findVenues';
import { SearchPage, TYPING_PAUSE_MS } from './SearchPage';
import { TariffZoneResults } from './TariffZoneResults';
import { VenueResults } from './VenueResults';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseTariffZonesSearchByTextScreen'>;

const { labelFrom, labelTo } = TariffZonesTexts.location.zonePicker;
const texts = TariffZoneSearchTexts;

/** Finds a zone by its name, or by a stop in it. */
export function Root_PurchaseTariffZonesSearchByTextScreen({ route }: Props) {
  const { selection, fromOrTo } = route.params;
  const { t } = useTranslation();
  const builder = usePurchaseSelectionBuilder();
  const tariffZones = useSelectableTariffZones(selection.preassignedFareProduct);

  const [text, setText] = useState('');
  // Lags behind the field by a pause of 200 ms, so the geocoder isn't asked about each letter.
  // After the field is cleared, the zones come back with the same delay.
  const searchText = useDebounce(text, TYPING_PAUSE_MS);
  const { location } = useGeolocationContext();
  const search = useGeocoder(searchText, location?.coordinates, true);
  const { locations, error } = search;
  // There may be no locations yet, and an empty list then stands in for them.
  const venues = findVenues(locations ?? [], tariffZones);
  // Venues at hand win over waiting, so the spinner never stands beside results.
  const isWaiting = venues.length === 0 && isAwaitingPlaces(searchText, search);

  // The zone arrives marked with how it was found: 'zone' from the list, or 'venue' along with the
  // name of the place that led to it.
  const select = (zone: SelectedTariffZone) =>
    openRoute('Root_PurchaseTariffZonesSearchByMapScreen', {
      selection: changeZone(builder, selection, fromOrTo, zone),
    });

  // Once there is a search text, exactly one of three things shows: the venues, the spinner or the
  // message that nothing was found. The warning is decided separately and can stand above any of
  // them.
  return (
    <SearchPage
      title={t(texts.header.title)}
      label={t(fromOrTo === 'from' ? labelFrom : labelTo)}
      placeholder={t(texts.searchField.placeholder)}
      text={text}
      onChangeText={setText}
      setFocusOnLoad={false}
      ref={useKeyboardOnFocus()}
    >
      {error ? <MessageInfoBox type="warning" message={translateErrorType(error, t)} /> : null}
      {isWaiting ? <Spinner /> : null}
      {searchText ? null : (
        <TariffZoneResults
          tariffZones={tariffZones}
          onSelect={(zone) => select({ ...zone, resultType: 'zone' })}
        />
      )}
      {venues.length > 0 ? (
        <VenueResults
          locationsAndTariffZones={venues}
          onSelect={({ location: { name }, tariffZone }) =>
            select({ ...tariffZone, resultType: 'venue', venueName: name })
          }
        />
      ) : null}
      {searchText && !isWaiting && venues.length === 0 ? (
        <MessageInfoBox type="info" message={t(texts.messages.emptyResult)} />
      ) : null}
    </SearchPage>
  );
}

/** A reference for the field to type in each time the screen comes to the front. */
function useKeyboardOnFocus() {
  const field = useRef<TextInput>(null);
  // useCallback with no dependencies keeps the effect the same function between renders. Without
  // it the effect would run again on each render, for instance after every letter, and pull the
  // focus back to the field.
  useFocusEffect(
    useCallback(() => {
      // Even without a delay, the timer lets the current work finish before the focus moves. The
      // field may be gone by then, hence the optional call.
      const timer = setTimeout(() => field.current?.focus());
      // Runs when the screen loses focus or unmounts, so a timer still waiting can't open the
      // keyboard over another screen.
      return () => clearTimeout(timer);
    }, []),
  );
  return field;
}
