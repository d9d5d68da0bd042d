import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { Notice, Situation } from '../callTypes';
import { getSvgForMostCriticalSituationOrNotice } from './getSvgForMostCriticalSituationOrNotice';

type SituationOrNoticeIconProps = ({ situation: Situation } | { situations: Situation[] }) & {
  notices?: Notice[];
  cancellation?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** The status of the most critical of them; nothing when there is none. */
export function SituationOrNoticeIcon({
  notices,
  cancellation,
  accessibilityLabel,
  style,
  ...props
}: SituationOrNoticeIconProps) {
  const { themeName } = useThemeContext();
  const situations = 'situation' in props ? [props.situation] : props.situations;
  const svg = getSvgForMostCriticalSituationOrNotice(situations, themeName, notices, cancellation);
  if (!svg) return null;
  return <ThemeIcon svg={svg} accessibilityLabel={accessibilityLabel} style={style} />;
}
