import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';

interface FavoriteToggleProps {
  enabled: boolean;
  setEnabled: (isEnabled: boolean) => void;
}

export function FavoriteToggle({ enabled, setEnabled }: FavoriteToggleProps) {
  const { t } = useTranslation();
  return (
    <ToggleSectionItem
      transparent
      text={t(DeparturesTexts.favorites.toggle)}
      value={enabled}
      onValueChange={setEnabled}
      testID="showOnlyFavoritesButton"
    />
  );
}
