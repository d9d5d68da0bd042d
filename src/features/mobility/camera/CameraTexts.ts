import { translation } from '@/core/translations/commons';

export const CameraTexts = {
  takePhoto: translation('Ta bilde', 'Take a photo', 'Ta bilete'),
  loading: translation('Starter kamera...', 'Starting camera...', 'Startar kamera'),
  permissionRequired: {
    title: translation('Gi tilgang til kamera', 'Grant access to camera', 'Gje tilgang til kamera'),
    message: translation(
      'For å bruke denne funksjonen må du gi appen tilgang til å bruke kamera. Det gjør du under Personvern og sikkerhet i Innstillinger.',
      'To use this feature, you must grant the app permission to access the camera. You can do this in the Privacy and Security section of the Settings.',
      'For å bruke denne funksjonen må du gi appen tilgang til å bruke kamera. Dette gjer du under Personvern og sikkerhet i Innstillinger.',
    ),
    action: translation('Gå til Innstilinger', 'Open Settings', 'Gå til Innstillinger'),
  },
  permissionsDialog: {
    title: translation('Tilgang til kamera', 'Camera Permission', 'Tilgang til kamera'),
    message: translation(
      'Denne funksjonen trenger tilgang til kamera',
      'This feature needs camera permission',
      'Denne funksjonen treng tilgang til kamera',
    ),
    action: translation('Godta', 'Accept', 'Godta'),
  },
  substitute: {
    message: translation(
      'Vi får ikke brukt kameraet.',
      "We can't use the camera.",
      'Vi får ikkje brukt kameraet.',
    ),
    choosePhoto: translation('Velg et bilde', 'Choose a photo', 'Vel eit bilete'),
    unreadable: translation(
      'Vi kunne ikke lese bildet. Velg et annet.',
      "We couldn't read the photo. Choose another one.",
      'Vi kunne ikkje lese biletet. Vel eit anna.',
    ),
    code: translation('Skriv inn koden', 'Enter the code', 'Skriv inn koden'),
    useCode: translation('Bruk koden', 'Use the code', 'Bruk koden'),
  },
};
