import { Pin } from '@/ui/theme/icons/map';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ThemeText } from './ThemeText';

interface FavoriteIconProps {
  favorite?: { emoji?: string };
  fill?: string;
}

/** The sign that the traveller gave a favourite place, or a pin. */
export function FavoriteIcon({ favorite, fill }: FavoriteIconProps) {
  return favorite?.emoji ? (
    <ThemeText color={fill}>{favorite.emoji}</ThemeText>
  ) : (
    <ThemeIcon svg={Pin} color={fill} />
  );
}
