import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { useScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import type { TripSearchState } from './useTripsQuery';

const { searching, searchSuccess, searchEmptyResult } = TripSearchTexts.searchState;

const texts = {
  idle: undefined,
  searching,
  'search-success': searchSuccess,
  'search-empty-result': searchEmptyResult,
};

/** Reads aloud how the search goes, as long as the traveller is on its screen. */
export function useSearchAnnouncement(searchState: TripSearchState) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const [seenState, setSeenState] = useState<TripSearchState>('idle');
  const [toldState, setToldState] = useState<TripSearchState>('idle');
  if (searchState !== seenState) {
    setSeenState(searchState);
    if (isFocused) setToldState(searchState);
  }
  const text = texts[toldState];
  useScreenReaderAnnouncement(text && t(text));
}
