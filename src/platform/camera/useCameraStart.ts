import { useEffect, useState } from 'react';

/** Neither Android nor every browser tells when another app holds the camera. */
const LONGEST_START_MS = 10_000;

/** Lets a press wait until the camera takes pictures. The wait also ends when the preview goes. */
export function useCameraStart() {
  const [start] = useState(createStart);
  useEffect(() => start.finish, [start]);
  return start;
}

export type CameraStart = ReturnType<typeof createStart>;

function createStart() {
  let finish = () => {};
  const isOver = new Promise<void>((resolve) => {
    finish = resolve;
  });
  const reportIfLate = (report: () => void) => {
    const timer = setTimeout(report, LONGEST_START_MS);
    void isOver.then(() => clearTimeout(timer));
  };
  return { isOver, finish, reportIfLate };
}
