import { useEffect, useState } from 'react';
import type { PointFeature } from '@/core/map/types';
import type { CameraFocusMode, MapChoice } from '../types';

export type FocusOn = (feature: PointFeature) => Promise<CameraFocusMode>;

const focusOnEntity: FocusOn = async (entityFeature) => ({ mode: 'entity', entityFeature, zoomTo: false });

/** What the camera goes to. What is found out late for an earlier choice is dropped. */
export function useDecideCameraFocusMode(choice: MapChoice | undefined, focusOn = focusOnEntity) {
  const [decision, setDecision] = useState<{ choice: MapChoice; focusMode?: CameraFocusMode }>();

  useEffect(() => {
    if (!choice) return;
    let isCurrent = true;
    void decideFocusMode(choice, focusOn).then((focusMode) => {
      if (isCurrent) setDecision({ choice, focusMode });
    });
    return () => {
      isCurrent = false;
    };
  }, [choice, focusOn]);

  return decision?.choice === choice ? decision?.focusMode : undefined;
}

async function decideFocusMode(
  { action, feature }: MapChoice,
  focusOn: FocusOn,
): Promise<CameraFocusMode | undefined> {
  if (action?.source === 'my-position') return { mode: 'my-position', coordinates: action.coords };
  return feature && focusOn(feature);
}
