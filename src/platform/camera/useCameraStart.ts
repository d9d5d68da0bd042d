import { useEffect, useState } from 'react';

/** Lets a press wait until the camera takes pictures. The wait also ends when the preview goes. */
export function useCameraStart() {
  const [start] = useState(createStart);
  useEffect(() => start.finish, [start]);
  return start;
}

function createStart() {
  let finish = () => {};
  const isOver = new Promise<void>((resolve) => {
    finish = resolve;
  });
  return { isOver, finish };
}
