/*
 * Draws tariff zones on a map and lets the traveller press one. Zones that have an outline become
 * one GeoJSON collection, which feeds the fills and borders in ZoneShapes and, through each
 * feature's midPoint, one label source per zone. A press goes from the shared shape source to
 * selectZone, which finds the zone by id, hands it to onSelect and then moves the camera. The
 * choice itself is kept by the caller, so a fill changes colour when chosenZones comes back
 * changed.
 */
import { View, useWindowDimensions } from 'react-native';
import type { TariffZone } from '@/core/configuration/types';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { flyToLocation } from '@/core/map/camera';
import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import { useTranslation } from '@/core/translations/commons';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { PositionArrow } from '@/features/map/controls/PositionArrow';
import { useControlPositionsStyle } from '@/features/map/controls/useControlPositionsStyle';
import { NationalStopRegistryFeatures } from '@/features/map/layers/NationalStopRegistryFeatures';
import { StartingCamera } from '@/features/map/StartingCamera';
import { useMapCamera } from '@/features/map/useMapCamera';
import {
  FillLayer,
  LineLayer,
  LocationPuck,
  MapView,
  type OnPressEvent,
  ShapeSource,
  SymbolLayer,
  type SymbolLayerStyle,
} from '@/platform/map';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { addOpacity } from '@/ui/theme/addOpacity';
import { useInitialCoordinates } from '../selection/useInitialCoordinates';
import type { PurchaseSelection } from '../types';
import { getZoomLevel, hasOutline, mapZonesToFeatureCollection } from './zoneFeatures';

/**
 * No fade and no wait, so that a pressed zone takes its colour at the press instead of blending
 * into it.
 */
const AT_ONCE = { duration: 0, delay: 0 };

interface ZoneMapProps {
  tariffZones: TariffZone[];
  chosenZones: PurchaseSelection['zones'];
  onSelect: (tariffZone: TariffZone) => void;
}

export function ZoneMap({ tariffZones, chosenZones, onSelect }: ZoneMapProps) {
  const { language } = useTranslation();
  const { isMapV2Enabled } = useFeatureTogglesContext();
  const { location } = useGeolocationContext();
  const { mapCameraRef, attachCamera } = useMapCamera();
  const controls = useControlPositionsStyle();
  // This has to come before the zones are turned into features or measured for the zoom level, as
  // both read geometry.coordinates and would throw on a zone without geometry.
  const drawnZones = tariffZones.filter(hasOutline);
  const zones = mapZonesToFeatureCollection(drawnZones, language);
  const labelStyle = useLabelStyle();
  const focusPoint = useInitialCoordinates();
  // A wider map can start closer. At a width of 1024 with the farthest corner 1.40625 degrees of
  // longitude away, the zoom level is log2(2 * 128) = 8; at 45 degrees it would be 3 and is raised
  // to 6. Without drawn zones it is 6 too.
  const { width } = useWindowDimensions();

  // Takes the first feature under the finger. A press that brings no feature finds no zone and
  // ends without a call to onSelect or a camera move.
  const selectZone = ({ features: [feature], coordinates }: OnPressEvent) => {
    // The lookup gives onSelect the caller's own zone object, not the GeoJSON feature made from
    // it.
    const zone = tariffZones.find(({ id }) => id === feature?.properties?.id);
    if (!zone) return;
    onSelect(zone);
    flyToLocation({ coordinates, mapCameraRef });
  };

  // useMapViewConfig is a hook although it is called within the markup, so this MapView must not
  // be put behind a condition here. The labels follow ZoneShapes so that the names lie above the
  // fills.
  return (
    <View style={styles.fill}>
      <MapView {...useMapViewConfig()} style={styles.fill} pitchEnabled={false} testID="tariffZonesMapView">
        <StartingCamera
          ref={attachCamera}
          focusPoint={focusPoint}
          zoomLevel={getZoomLevel(focusPoint, drawnZones, width)}
        />
        {isMapV2Enabled ? <NationalStopRegistryFeatures /> : null}
        <ZoneShapes zones={zones} chosenZones={chosenZones} onPress={selectZone} />
        {zones.features.map(({ properties: { id, name, midPoint } }) => (
          <ShapeSource key={id} id={`label-shape-${id}`} shape={midPoint}>
            <SymbolLayer id={`label-symbol-${id}`} style={{ ...labelStyle, textField: name }} />
          </ShapeSource>
        ))}
        <LocationPuck puckBearing="heading" puckBearingEnabled />
      </MapView>
      {location ? (
        <View style={[controls.mapButtonsContainer, controls.mapButtonsContainerRight]}>
          <PositionArrow onPress={() => flyToLocation({ ...location, mapCameraRef })} />
        </View>
      ) : null}
    </View>
  );
}

function useLabelStyle(): SymbolLayerStyle {
  const { background, foreground } = useThemeContext().theme.color.background.neutral[0];
  // What the labels share. The name is missing here because it differs by zone and is added as
  // textField where each label is drawn.
  return {
    textSize: 20,
    textColor: foreground.primary,
    textHaloColor: background,
    textHaloWidth: 2,
    // Beside the middle when another name is in the way.
    textVariableAnchor: ['center', 'top', 'bottom'],
    textRadialOffset: 1,
  };
}

interface ZoneShapesProps extends Pick<ZoneMapProps, 'chosenZones'> {
  zones: ReturnType<typeof mapZonesToFeatureCollection>;
  onPress: (event: OnPressEvent) => void;
}

/**
 * One source serves all the layers, so a single onPress covers every zone. Each fill layer uses
 * its filter to pick its own zone out of that source.
 */
function ZoneShapes({ zones, chosenZones, onPress }: ZoneShapesProps) {
  const { from, to } = useThemeContext().theme.color.zone;
  // For a journey from A to B, A gets the start colour, B the end colour and C stays transparent.
  const getFillColor = (zoneId: string) => {
    // A zone that is both start and end looks like the start.
    if (zoneId === chosenZones?.from.id) return addOpacity(from.background, 0.6);
    // Without chosen zones both comparisons are made with undefined, so the zone stays
    // transparent.
    return zoneId === chosenZones?.to.id ? addOpacity(to.background, 0.6) : 'transparent';
  };
  // The map shows a new colour of a whole layer at once, but that of a single zone in it only after a while.
  const fills = zones.features.map(({ properties: { id } }) => (
    <FillLayer
      key={id}
      id={`tariffZonesFill-${id}`}
      filter={['==', ['get', 'id'], id]}
      style={{ fillAntialias: true, fillColor: getFillColor(id), fillColorTransition: AT_ONCE }}
    />
  ));
  // The border layer comes last so that it is drawn over the fills. It needs a key because it
  // stands in one array with them.
  return (
    <ShapeSource id="tariffZonesShape" shape={zones} hitbox={hitboxCoveringIconOnly} onPress={onPress}>
      {[
        ...fills,
        <LineLayer key="line" id="tariffZonesLine" style={{ lineWidth: 1, lineColor: '#666666' }} />,
      ]}
    </ShapeSource>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
