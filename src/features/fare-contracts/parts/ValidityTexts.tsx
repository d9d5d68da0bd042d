import { StyleSheet } from 'react-native';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { fullDateTime } from '@/core/utils/dates';
import { getValidityStatus } from '@/domain/ticketing/fareContractInfo';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { ThemeText } from '@/ui/components/ThemeText';
import { StatusHeading } from './StatusHeading';
import { validityTimeText } from './validityTimeText';

interface TicketProps {
  fc: FareContract;
}

/** "25 minutter og 10 sekunder igjen" */
export function ValidityTime({ fc }: TicketProps) {
  const { t, language } = useTranslation();
  const { created } = fc;
  const { validityStatus, validFrom, validTo } = useFareContractInfo(fc);
  const text = useServerTimeReading((now) =>
    validityTimeText({ validityStatus, now, validFrom, validTo, created }, language, t),
  );
  return <StatusHeading text={text} />;
}

/** When a valid ticket ends, also one that was given to somebody else. */
export function ValidTo({ fc }: TicketProps) {
  const { t, language } = useTranslation();
  const { validTo } = useFareContractInfo(fc);
  const isValid = useServerTimeReading((now) => getValidityStatus(now, fc) === 'valid');
  const time = fullDateTime(new Date(validTo), language);
  return isValid ? (
    <ThemeText typography="body__secondary" style={styles.text}>
      {t(FareContractTexts.details.validTo(time))}
    </ThemeText>
  ) : null;
}

/** What the operator says of the product. */
export function Description({ fc }: TicketProps) {
  const { language } = useTranslation();
  const text = getTextForLanguage(useFareProduct(fc).fareProduct?.description, language);
  return text ? (
    <ThemeText typography="body__secondary" style={styles.text}>
      {text}
    </ThemeText>
  ) : null;
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
