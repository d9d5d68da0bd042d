/*
 * Draws a live vehicle on the map as a round mode icon with an arrow for its bearing. Two separate
 * signs of trouble shape the look: the age of the last update, measured here on a timer, and a
 * lost connection, handed in as isError. The marker works out staleness once and passes it to the
 * icon, so that arrow and circle agree. A press only calls setShouldTrack; moving the map is left
 * to the owner of that state.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { Mode, TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { secondsBetween } from '@/core/utils/dates';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useInterval } from '@/core/utils/useInterval';
import type { VehicleWithPosition } from '@/domain/transit/serviceJourneyTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { MarkerView } from '@/platform/map';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import {
  getTranslatedModeName,
  getTransportModeSvg,
  useTransportColor,
} from '@/ui/components/transportModes';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { DirectionArrow } from './DirectionArrow';

const LOWEST_ZOOM_LEVEL = 8;

interface VehicleKind {
  mode?: Mode | TransportMode;
  subMode?: TransportSubmode;
}

interface LiveVehicleMarkerProps extends VehicleKind {
  vehicle: VehicleWithPosition;
  setShouldTrack: (shouldTrack: boolean) => void;
  zoomLevel: number;
  /** Of the map, in degrees. */
  heading: number;
  /** The connection is down. */
  isError: boolean;
}

/** Where the vehicle is and where it is heading. A press lets the map follow it again. */
export function LiveVehicleMarker({
  vehicle: { location, bearing, lastUpdated },
  setShouldTrack,
  mode,
  subMode,
  zoomLevel,
  heading,
  isError,
}: LiveVehicleMarkerProps) {
  const { t } = useTranslation();
  const { color, icon, border } = useThemeContext().theme;
  const transportColor = useTransportColor(mode, subMode).primary;
  const isStale = useIsStale(lastUpdated);
  // Stands below all hooks, as their order may not change when a location arrives or the map is
  // zoomed. Level 8 itself still shows the vehicle.
  if (!location || zoomLevel < LOWEST_ZOOM_LEVEL) return null;

  // The border counts on both sides. With an icon size of 20 and a border of 2, say, this gives 2
  // * (20 + 2) = 44.
  const diameter = 2 * (icon.size.normal + border.width.medium);
  // Leaves room for the arrow around the circle. DirectionArrow puts its centre at 0.5 * 0.7 *
  // size, which is 0.63 of the diameter and so just outside the circle's edge at 0.5.
  const size = 1.8 * diameter;
  // A bearing of 0 is due north and must draw an arrow, hence the tests for undefined and null
  // instead of a plain truth test. Without a connection the direction may be outdated, so the
  // arrow goes.
  return (
    <MarkerView coordinate={[location.longitude, location.latitude]} allowOverlapWithPuck>
      <PressableOpacity
        {...accessibilityProps({
          role: 'button',
          label: t(TripDetailsTexts.trip.leg.live(t(getTranslatedModeName(mode)))),
        })}
        onPress={() => setShouldTrack(true)}
        style={[styles.marker, { width: size, height: size }]}
      >
        {bearing !== undefined && bearing !== null && !isError ? (
          <DirectionArrow
            vehicleBearing={bearing}
            heading={heading}
            iconSize={size}
            iconScale={0.5}
            fill={isStale ? color.interactive[1].default.background : transportColor.background}
          />
        ) : null}
        <View style={{ width: diameter, height: diameter }}>
          <LiveVehicleIcon mode={mode} subMode={subMode} isStale={isStale} isError={isError} />
        </View>
      </PressableOpacity>
    </MarkerView>
  );
}

/** Whether nothing has been heard of the vehicle for too long. */
function useIsStale(lastUpdated: string) {
  const { live_vehicle_stale_threshold: threshold } = useRemoteConfigContext();
  const [isStale, setIsStale] = useState(false);
  // The age grows while no message comes, so it must be measured on a timer and not only when a
  // new vehicle arrives. The comparison is strict: with a threshold of 15, an age of 15 seconds is
  // fresh and 16 is stale.
  useInterval(
    () => setIsStale(secondsBetween(lastUpdated, new Date()) > threshold),
    [lastUpdated, threshold],
    ONE_SECOND_MS,
    false,
    true,
  );
  return isStale;
}

interface LiveVehicleIconProps extends VehicleKind {
  isStale: boolean;
  isError: boolean;
}

/**
 * Staleness and a lost connection can hold at once. Stale alone shows the spinner; a lost
 * connection shows the mode icon in the destructive colour, stale or not, since no news can be
 * expected while the line is down.
 */
function LiveVehicleIcon({ mode, subMode, isStale, isError }: LiveVehicleIconProps) {
  const { interactive } = useThemeContext().theme.color;
  const transportColor = useTransportColor(mode, subMode).primary;
  const styles = useIconStyles();

  // The order matters: when both hold, the circle takes the stale colours, while the icon inside
  // keeps the colour of the error.
  const getCircle = () => {
    if (isStale) return [interactive[1].disabled, interactive[1].default] as const;
    if (isError) return [interactive.destructive.disabled, interactive.destructive.default] as const;
    // Fill and edge are the same here, so the border does not stand out.
    return [transportColor, transportColor] as const;
  };
  const [fill, edge] = getCircle();
  return (
    <View style={[styles.circle, { backgroundColor: fill.background, borderColor: edge.background }]}>
      {isStale && !isError ? (
        <ActivityIndicator {...screenReaderHidden} color={interactive[1].disabled.foreground.primary} />
      ) : (
        <ThemeIcon
          svg={getTransportModeSvg(mode, subMode).svg}
          color={isError ? interactive.destructive.default.background : transportColor.foreground.primary}
          allowFontScaling={false}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ marker: { alignItems: 'center', justifyContent: 'center' } });

const useIconStyles = StyleSheet.createThemeHook(({ border }) => ({
  circle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.circle,
    borderWidth: border.width.medium,
  },
}));
