import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { StarFill } from '@/ui/theme/icons/mobility';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useBonusBalance } from './useBonusBalance';

/** The traveller's points with a star. What surrounds it speaks them. */
export function UserBonusBalance({ size }: { size: 'small' | 'large' }) {
  const { color } = useThemeContext().theme;
  const { isLoading, balance } = useBonusBalance();
  return (
    <>
      {isLoading ? (
        <Spinner />
      ) : (
        <ThemeText
          typography={size === 'small' ? 'body__secondary' : 'body__primary--jumbo--bold'}
          color="secondary"
        >
          {balance ?? '--'}
        </ThemeText>
      )}
      <ThemeIcon svg={StarFill} size={size} color={color.foreground.dynamic.secondary} />
    </>
  );
}
