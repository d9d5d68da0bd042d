import { useMemo } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useThemeContext } from '@/ui/theme';
import { mapboxDarkStyle, mapboxLightStyle } from './mapboxStyles';
import { useVehiclesAndStationsVectorSource } from './useVehiclesAndStationsVectorSource';

/** The whole base map as a text that stays the very same until something in it changes: the map loads each new one. */
export function useMapboxJsonStyle(includeVehiclesAndStations: boolean) {
  const { themeName } = useThemeContext();
  const { language } = useTranslation();
  const { configurableLinks } = useFirestoreConfigurationContext();
  const spriteBase = getTextForLanguage(configurableLinks?.mapboxSpriteUrl, language) ?? '';
  const { id, source } = useVehiclesAndStationsVectorSource();

  return useMemo(() => {
    const style = themeName === 'dark' ? mapboxDarkStyle : mapboxLightStyle;
    return JSON.stringify({
      ...style,
      sources: { ...style.sources, ...(includeVehiclesAndStations && { [id]: source }) },
      sprite: `${spriteBase}${themeName}`,
    });
  }, [themeName, spriteBase, includeVehiclesAndStations, id, source]);
}
