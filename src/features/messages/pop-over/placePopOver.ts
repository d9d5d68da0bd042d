export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The side of the square whose corner points at the anchor. */
export const POINTER_SIZE = 14;
const DISTANCE = POINTER_SIZE;
/** Keeps the pointer off the round corners. */
const POINTER_MARGIN = 2 * POINTER_SIZE;

/** Below the anchor if there is room, else on the side that has more, and always inside the room. */
export function placePopOver(anchor: Frame, room: Frame, bubble: Pick<Frame, 'width' | 'height'>) {
  const roomAbove = anchor.y - room.y;
  const roomBelow = room.y + room.height - anchor.y - anchor.height;
  const isBelow = roomBelow >= bubble.height + DISTANCE || roomBelow >= roomAbove;
  const middle = anchor.x + anchor.width / 2;

  const left = limit(middle - bubble.width / 2, room.x, room.x + room.width - bubble.width);
  const top = limit(
    isBelow ? anchor.y + anchor.height + DISTANCE : anchor.y - DISTANCE - bubble.height,
    room.y,
    room.y + room.height - bubble.height,
  );
  const pointerMiddle = limit(middle - left, POINTER_MARGIN, bubble.width - POINTER_MARGIN);
  return { left, top, isBelow, pointerLeft: pointerMiddle - POINTER_SIZE / 2 };
}

const limit = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));
