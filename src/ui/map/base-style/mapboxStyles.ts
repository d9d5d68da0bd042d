import { settings } from '@/platform/settings';
import { createMapStyle } from './createMapStyle';

export const mapboxLightStyle = createMapStyle('light', settings);
export const mapboxDarkStyle = createMapStyle('dark', settings);
