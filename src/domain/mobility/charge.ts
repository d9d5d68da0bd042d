import type { Language } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { BatteryEmpty, BatteryFull, BatteryHigh, BatteryLow, BatteryMedium } from '@/ui/theme/icons/mobility';

/** Operators tell the charge in percent or as a share of one. */
const toPercent = (charge: number) =>
  charge < 1 && !Number.isInteger(charge) ? charge * 100 : Math.round(charge);

export function getBatteryLevelIcon(charge: number) {
  const percent = toPercent(charge);
  if (percent >= 77) return BatteryFull;
  if (percent >= 36) return BatteryHigh;
  if (percent >= 16) return BatteryMedium;
  return percent >= 3 ? BatteryLow : BatteryEmpty;
}

/** How far a vehicle gets, such as "2,5 km". */
export function formatRange(metres: number, language: Language) {
  const km = metres / 1000;
  return `${km > 5 ? Math.round(km) : formatNumberToString(km, language, 0, 1)} km`;
}
