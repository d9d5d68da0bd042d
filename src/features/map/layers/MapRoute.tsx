import { Fragment } from 'react';
import { Mode } from '@/core/journey-planner/enums';
import { pointOf } from '@/core/map/mapPositions';
import { CircleLayer, LineLayer, ShapeSource } from '@/platform/map';
import { useTransportColor } from '@/ui/components/transportModes';
import { addOpacity } from '@/ui/theme/addOpacity';
import type { MapLine } from '../types';

/** Above it stand the names of places, and the stops with theirs. */
const ABOVE_ROUTE = 'country-label';

/** The lines of a trip; what belongs to the vehicle but not to the trip is faded. */
export const MapRoute = ({ lines }: { lines: MapLine[] }) =>
  lines.map((line, index) => <RouteLine key={index} line={line} index={index} />);

function RouteLine({ line, index }: { line: MapLine; index: number }) {
  const { travelType, subMode, isFlexible, faded, geometry } = line;
  const { background } = useTransportColor(faded ? undefined : travelType, subMode, isFlexible).secondary;
  const color = faded ? addOpacity(background, 0.5) : background;
  const ends = [geometry.coordinates[0]!, geometry.coordinates.at(-1)!];
  return (
    <Fragment>
      <ShapeSource id={`shape-${index}`} shape={geometry}>
        <LineLayer
          id={`line-${index}`}
          belowLayerID={ABOVE_ROUTE}
          style={{
            lineWidth: 4,
            lineOffset: -1,
            lineColor: color,
            ...(travelType === Mode.Foot && { lineCap: 'round', lineDasharray: [0, 2] }),
          }}
        />
      </ShapeSource>
      <ShapeSource
        id={`switch-${index}`}
        shape={{ type: 'GeometryCollection', geometries: ends.map(pointOf) }}
      >
        <CircleLayer
          id={`line-symbol-${index}`}
          belowLayerID={ABOVE_ROUTE}
          style={{ circleRadius: 7.5, circleColor: color }}
        />
      </ShapeSource>
    </Fragment>
  );
}
