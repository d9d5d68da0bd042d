import { messageTypeToIcon } from '@/ui/components/messageTypeToIcon';
import type { ThemeName } from '@/ui/theme';
import type { Notice, Situation } from '../callTypes';
import { getMsgTypeForMostCriticalSituationOrNotice } from './messageTypes';

export function getSvgForMostCriticalSituationOrNotice(
  situations: Situation[],
  themeName: ThemeName,
  notices?: Notice[],
  cancellation?: boolean,
) {
  const type = getMsgTypeForMostCriticalSituationOrNotice(situations, notices, cancellation);
  return type && messageTypeToIcon(type, true, themeName);
}
