import { useTranslation } from '@/core/translations/commons';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';

export function useAddFavoriteHeader() {
  const { t } = useTranslation();
  return {
    title: t(FavoriteDeparturesTexts.favoriteItemAdd.label),
    leftButton: { type: 'close' as const },
  };
}
