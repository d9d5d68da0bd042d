import type { Ref } from 'react';
import { View } from 'react-native';
import type { FareProductTypeConfig, PreassignedFareProduct } from '@/core/configuration/types';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { Divider } from '@/ui/components/Divider';
import { stripMarkdown } from '@/ui/components/renderMarkdown';
import { ThemeText } from '@/ui/components/ThemeText';
import { TransportationIconBoxList } from '@/ui/components/TransportationIconBoxList';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Info } from '@/ui/theme/icons/status';
import { useFontScale } from '@/ui/theme/useFontScale';

interface FareProductHeaderProps {
  fareProductTypeConfig: FareProductTypeConfig;
  preassignedFareProduct: PreassignedFareProduct;
  onTicketInfoButtonPress: () => void;
  focusRef?: Ref<View>;
}

/** What kind of ticket it is, and where to read more of it. */
export function FareProductHeader({
  fareProductTypeConfig,
  preassignedFareProduct,
  onTicketInfoButtonPress,
  focusRef,
}: FareProductHeaderProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isTicketInformationEnabled } = useFeatureTogglesContext();
  const name = useTextForLanguage(fareProductTypeConfig.name);
  const description = useTextForLanguage(preassignedFareProduct.productDescription);
  const color = theme.color.background.accent[0];
  // Fewer words fit on a line of large letters.
  const fontScale = useFontScale();
  return (
    <View style={styles.header}>
      <View
        {...accessibilityProps({ isGrouped: true, role: 'header' })}
        ref={focusRef}
        style={styles.heading}
      >
        <TransportationIconBoxList modes={fareProductTypeConfig.transportModes} />
        <ThemeText
          typography="heading--medium"
          color={color}
          style={[styles.text, { flexBasis: 120 * fontScale }]}
        >
          {name}
        </ThemeText>
      </View>
      {isTicketInformationEnabled ? (
        <>
          <Divider />
          <View style={styles.description}>
            <ThemeText
              typography="body__secondary"
              color={color}
              numberOfLines={1}
              style={styles.descriptionText}
            >
              {stripMarkdown(description ?? '')}
            </ThemeText>
            <Button
              type="small"
              interactiveColor={theme.color.interactive[1]}
              leftIcon={{ svg: Info }}
              text={t(PurchaseOverviewTexts.ticketInformation.button)}
              onPress={onTicketInfoButtonPress}
              testID="ticketInformationButton"
            />
          </View>
        </>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  header: { gap: spacing.medium, marginHorizontal: spacing.medium },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  /** Large letters need a line of their own. */
  description: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.small },
  descriptionText: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
  text: { flexGrow: 1, flexShrink: 1 },
}));
