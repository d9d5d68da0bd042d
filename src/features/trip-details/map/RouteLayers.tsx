/*
 * Draws the lines of a trip and, for each end that is known, a translated text label. The places
 * are turned into points and handed to a small label component, which makes its own source and
 * layer. It draws map layers only, so it has to be placed inside a map view, as RoutePreview does.
 */
import { pointOf } from '@/core/map/mapPositions';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import type { MapPosition } from '@/domain/transit/serviceJourneyTypes';
import { MapRoute } from '@/features/map/layers/MapRoute';
import type { MapLine } from '@/features/map/types';
import { ShapeSource, SymbolLayer } from '@/platform/map';
import { useThemeContext } from '@/ui/theme';

interface RouteLayersProps {
  lines: MapLine[];
  fromPlace?: MapPosition;
  toPlace?: MapPosition;
}

/** The way, with its start and its end named. */
export function RouteLayers({ lines, fromPlace, toPlace }: RouteLayersProps) {
  const { t } = useTranslation();
  return (
    <>
      <MapRoute lines={lines} />
      {toPlace ? <MapLabel id="end" point={pointOf(toPlace)} text={t(MapTexts.endPoint.label)} /> : null}
      {fromPlace ? (
        <MapLabel id="start" point={pointOf(fromPlace)} text={t(MapTexts.startPoint.label)} />
      ) : null}
    </>
  );
}

/**
 * The id must be unique on the map, because the names of source and layer are built from it: "end"
 * gives "end-shape" and "end-label".
 */
function MapLabel({ id, point, text }: { id: string; point: GeoJSON.Point; text: string }) {
  // The text takes the foreground colour and its halo the matching background, which keeps it
  // readable over any map.
  const { background, foreground } = useThemeContext().theme.color.background.accent[0];
  return (
    <ShapeSource id={`${id}-shape`} shape={{ type: 'Feature', properties: {}, geometry: point }}>
      <SymbolLayer
        id={`${id}-label`}
        style={{
          textField: text,
          // Clear of the mark that ends the line.
          textAnchor: 'bottom',
          textOffset: [0, -0.6],
          textColor: foreground.primary,
          textHaloColor: background,
          textHaloWidth: 2,
        }}
      />
    </ShapeSource>
  );
}
