import { useAuthContext } from '@/core/auth/AuthContext';
import type { Coordinates } from '@/core/location/types';
import { sendViolationsReport } from '@/domain/mobility/mobilityApi';
import type { ParkingViolation } from '@/domain/mobility/types';
import { shrinkPhoto } from '@/platform/camera/shrinkPhoto';

interface Finding {
  /** Where the photo stands. */
  photo: string;
  selectedViolations: ParkingViolation[];
  coordinates?: Coordinates;
  providerId?: number;
  qr?: string;
}

/** Fails when the photo can't be read, or the operator doesn't take the report. */
export function useSendParkingReport() {
  const { userId } = useAuthContext();
  return async ({ photo, selectedViolations, coordinates, providerId, qr }: Finding) =>
    sendViolationsReport({
      appId: userId,
      image: await shrinkPhoto(photo, { maxSize: 2048 }),
      imageType: photo.split('.').at(-1)!,
      latitude: coordinates?.latitude ?? 0,
      longitude: coordinates?.longitude ?? 0,
      providerId,
      qr,
      violations: selectedViolations.map(({ code }) => code),
      timestamp: new Date().toISOString(),
    });
}
