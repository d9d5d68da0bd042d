/*
 * Wraps illustrations in components that read the current theme from the context and pass it on,
 * so callers need not hand it over.
 */
import type { SvgProps } from '@/platform/svg';
import type { Illustration } from './illustrations/drawIllustration';
import {
  BundlingCarSharing,
  BundlingCityBike,
  CityBike,
  Map,
  NoFavouriteDeparture,
  OnBehalfOf,
  ParkAndRide,
} from './illustrations/places';
import { Phone, Travelcard } from './illustrations/travelToken';
import { useThemeContext } from './ThemeContext';

/** A picture that turns dark and light with the app. */
const followTheme = (illustration: Illustration) =>
  function ThemedIllustration(props: SvgProps) {
    const { theme } = useThemeContext();
    // The theme comes last and so wins over a prop of that name.
    return illustration({ ...props, theme });
  };

/**
 * Made once when the module loads: a wrapper made during a render would be a new component type
 * each time, and React would mount it afresh.
 */
export const ThemedTokenTravelCard = followTheme(Travelcard);
export const ThemedTokenPhone = followTheme(Phone);
export const ThemedMapImage = followTheme(Map);
export const ThemedNoFavouriteDepartureImage = followTheme(NoFavouriteDeparture);
export const ThemedOnBehalfOf = followTheme(OnBehalfOf);
export const ThemedCityBike = followTheme(CityBike);
export const ThemedParkAndRide = followTheme(ParkAndRide);
export const ThemedBundlingCarSharing = followTheme(BundlingCarSharing);
export const ThemedBundlingCityBike = followTheme(BundlingCityBike);
