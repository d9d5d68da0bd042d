import type { Position } from 'geojson';

/** Reads a line in the encoded-polyline format as [longitude, latitude] positions. */
export function decodePolyline(text: string, precision = 5): Position[] {
  const factor = 10 ** precision;
  const positions: Position[] = [];
  let [index, latitude, longitude] = [0, 0, 0];

  const readNumber = () => {
    let [result, shift, chunk] = [0, 0, 0];
    do {
      chunk = text.charCodeAt(index++) - 63;
      result |= (chunk & 31) << shift;
      shift += 5;
    } while (chunk >= 32);
    return result & 1 ? ~(result >> 1) : result >> 1;
  };

  while (index < text.length) {
    latitude += readNumber();
    longitude += readNumber();
    positions.push([longitude / factor, latitude / factor]);
  }
  return positions;
}
