import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { getTimeBetweenFormatted } from '@/core/utils/dates';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Duration } from '@/ui/theme/icons/time';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface ShmoTripDetails {
  startDateTime: Date;
  endDateTime: Date;
  /** Missing while nobody has told it. */
  totalAmount?: string;
  withHeader: boolean;
}

/** How long a scooter trip took, and what it cost. */
export function ShmoTripDetailsSectionItem({
  startDateTime,
  endDateTime,
  totalAmount,
  withHeader,
  ...props
}: SectionItemProps & ShmoTripDetails) {
  const styles = useStyles();
  const { t } = useTranslation();
  const duration = getTimeBetweenFormatted(startDateTime, endDateTime);
  const [time, cost] = [t(MobilityTexts.time), t(MobilityTexts.totalCost)];
  const { short, long } = dictionary.currency.nok;
  return (
    <GenericSectionItem {...props}>
      <View style={styles.row}>
        <Fact heading={withHeader && time} spoken={`${time} ${duration}`}>
          <View style={styles.duration}>
            <ThemeIcon svg={Duration} size="large" />
            <ThemeText typography="body__primary--big">{duration}</ThemeText>
          </View>
        </Fact>
        {totalAmount === undefined ? null : (
          <Fact
            heading={withHeader && cost}
            spoken={[cost, totalAmount, t(long)].filter(Boolean).join(' ')}
            isAtEnd
          >
            <ThemeText typography="body__primary--big">{`${formatAmount(totalAmount)} ${t(short)}`}</ThemeText>
          </Fact>
        )}
      </View>
    </GenericSectionItem>
  );
}

interface FactProps {
  heading: string | false;
  spoken: string;
  isAtEnd?: boolean;
  children: ReactNode;
}

function Fact({ heading, spoken, isAtEnd, children }: FactProps) {
  const styles = useStyles();
  return (
    <View style={isAtEnd && styles.atEnd} {...accessibilityProps({ isGrouped: true, label: spoken })}>
      {heading ? (
        <ThemeText typography="body__secondary" color="secondary">
          {heading}
        </ThemeText>
      ) : null}
      {children}
    </View>
  );
}

function formatAmount(text: string) {
  const amount = parseFloat(text);
  return Number.isNaN(amount) ? '0' : amount.toFixed(2);
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: spacing.medium,
  },
  duration: { flexDirection: 'row', alignItems: 'center', gap: spacing.xSmall },
  atEnd: { alignItems: 'flex-end', marginLeft: 'auto' },
}));
