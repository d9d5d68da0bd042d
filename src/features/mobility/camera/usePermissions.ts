import { useRef, useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { askForCamera, isCameraAllowed } from '@/platform/camera/askForCamera';
import { CameraTexts } from './CameraTexts';

export interface CameraPermission {
  /** Undefined until that is known. */
  isAuthorized?: boolean;
  /** For each time that the camera comes in sight: the traveller may have been in the phone's settings. */
  check: () => Promise<void>;
}

/**
 * Whether the app may use the camera. It belongs to the screen, which asks once for each visit: the camera itself goes
 * while the phone asks, and comes back.
 */
export function usePermissions(): CameraPermission {
  const { t } = useTranslation();
  const [isAuthorized, setIsAuthorized] = useState<boolean>();
  const hasAskedRef = useRef(false);

  const findOut = async () => {
    if (await isCameraAllowed()) return true;
    if (hasAskedRef.current) return false;
    hasAskedRef.current = true;
    const { title, message, action } = CameraTexts.permissionsDialog;
    return askForCamera({ title: t(title), message: t(message), buttonPositive: t(action) });
  };
  const check = () =>
    findOut()
      .catch((error) => {
        console.warn('Failed to ask for the camera', error);
        return false;
      })
      .then(setIsAuthorized);
  return { isAuthorized, check };
}
