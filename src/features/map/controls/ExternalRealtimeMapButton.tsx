import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { MapTexts } from '@/core/translations/MapTexts';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { Map } from '@/ui/theme/icons/map';
import type { MapSelectionAction } from '../types';

/** Tells of the map with all buses, where the operator has one. */
export function ExternalRealtimeMapButton({
  onMapClick,
}: {
  onMapClick: (action: MapSelectionAction) => void;
}) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  const { configurableLinks } = useFirestoreConfigurationContext();
  const url = useTextForLanguage(configurableLinks?.externalRealtimeMap);
  if (!url) return null;
  return (
    <Button
      type="small"
      rightIcon={{ svg: Map }}
      interactiveColor={color.interactive[2]}
      hasShadow
      onPress={() => onMapClick({ source: 'external-map-button', url })}
      accessibilityLabel={t(MapTexts.externalRealtimeMap.bottomSheet.heading)}
      style={{ marginBottom: spacing.small }}
    />
  );
}
