import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { formatToClock } from '@/core/utils/dates';

interface PassedCall {
  quay?: { name?: string };
  actualDepartureTime?: string;
}

/** The last stop that the vehicle has left, and when; nothing before it has started. */
export function useRealtimeText(estimatedCalls: PassedCall[]) {
  const { t, language } = useTranslation();
  const { debugShowSeconds } = usePreferencesContext().preferences;
  const { quay, actualDepartureTime } = estimatedCalls.findLast((call) => call.actualDepartureTime) ?? {};
  if (!quay?.name || !actualDepartureTime) return undefined;
  const time = formatToClock(actualDepartureTime, language, 'round', debugShowSeconds);
  return t(DepartureDetailsTexts.lastPassedStop(quay.name, time));
}
