import type { LegPlace } from '@/domain/transit/tripTypes';
import { getQuayName } from '@/ui/components/transportModes';

/** With the letter or number of the platform, where there is one. */
export const getPlaceName = ({ quay, name }: LegPlace) => getQuayName(quay) || name || '';
