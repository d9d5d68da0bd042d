import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { askForCamera } from '@/platform/camera/askForCamera';
import { CameraTexts } from './CameraTexts';

/** Whether the app may use the camera; undefined until that is known. */
export function usePermissions() {
  const { t } = useTranslation();
  const [isAuthorized, setIsAuthorized] = useState<boolean>();
  useEffect(() => {
    const { title, message, action } = CameraTexts.permissionsDialog;
    askForCamera({ title: t(title), message: t(message), buttonPositive: t(action) })
      .catch((error) => {
        console.warn('Failed to ask for the camera', error);
        return false;
      })
      .then(setIsAuthorized);
  }, [t]);
  return { isAuthorized };
}
