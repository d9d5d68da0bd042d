import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { FareProductTypeConfig, PreassignedFareProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { getTransportModeSvg } from '@/ui/components/transportModes';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Moon, Student, Youth } from '@/ui/theme/icons/ticketing';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFareProductColor } from './useFareProductColor';

interface InspectionSymbolProps {
  preassignedFareProduct?: PreassignedFareProduct;
  /** Given to somebody else. */
  sentTicket?: boolean;
}

/** Whether this phone may be shown in an inspection. */
export function InspectionSymbol({ preassignedFareProduct, sentTicket }: InspectionSymbolProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { fareProductTypeConfigs } = useFirestoreConfigurationContext();
  const { isInspectable, mobileTokenStatus } = useMobileTokenContext();
  const productColor = useFareProductColor(preassignedFareProduct?.type);
  if (mobileTokenStatus === 'loading') return <Spinner size="large" style={styles.room} />;

  const color = isInspectable ? productColor : theme.color.status.warning.primary;
  const config = fareProductTypeConfigs.find(({ type }) => type === preassignedFareProduct?.type);
  const isGood = isInspectable && !sentTicket;
  const isFilled = isGood && isFilledIllustration(config?.illustration);
  return (
    <View
      style={[
        styles.symbol,
        { borderColor: color.background },
        isFilled && { backgroundColor: color.background },
      ]}
    >
      {isGood ? (
        <ThemeIcon svg={getSvg(config)} size="large" color={isFilled ? color : 'primary'} />
      ) : (
        <NotForInspection />
      )}
    </View>
  );
}

function NotForInspection() {
  const { t } = useTranslation();
  const { noInspectionIcon, noInspectionIconA11yLabel } = FareContractTexts.fareContractInfo;
  return (
    <ThemeText
      typography="body__tertiary"
      {...accessibilityProps({ label: t(noInspectionIconA11yLabel) })}
      style={{ textAlign: 'center' }}
    >
      {t(noInspectionIcon)}
    </ThemeText>
  );
}

/** Tickets for a longer time. */
const isFilledIllustration = (illustration = '') =>
  illustration.includes('period') || ['hour24', 'youth', 'city'].includes(illustration);

function getSvg(config?: FareProductTypeConfig) {
  switch (config?.illustration) {
    case 'night':
      return Moon;
    case 'youth':
      return Youth;
    case 'school':
      return Student;
    default: {
      const [transport] = config?.transportModes ?? [];
      return getTransportModeSvg(transport?.mode, transport?.subMode).svg;
    }
  }
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  room: { minWidth: 72, minHeight: 72 },
  symbol: {
    minWidth: 72,
    minHeight: 72,
    aspectRatio: 1,
    padding: spacing.small,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: border.radius.circle,
    borderWidth: border.width.medium,
  },
}));
