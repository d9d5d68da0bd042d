import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById } from '@/core/configuration/referenceData';
import type { FareProductTypeConfig } from '@/core/configuration/types';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { useOperatorBenefitsForFareProduct } from '@/domain/mobility/useOperatorBenefitsForFareProduct';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { TransportationIconBoxList } from '@/ui/components/TransportationIconBoxList';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { MobilitySingleBenefitInfoSectionItem } from './information/MobilitySingleBenefitInfoSectionItem';
import { TipsAndInformation } from './information/TipsAndInformation';

type Props = StackScreenProps<RootRouteParams, 'Root_TicketInformationScreen'>;

const texts = PurchaseOverviewTexts.ticketInformation.informationDetails;

/** What a ticket is good for. */
export function Root_TicketInformationScreen({ route }: Props) {
  const { fareProductTypeConfigType, preassignedFareProductId = '' } = route.params;
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isTipsAndInformationEnabled } = useFeatureTogglesContext();
  const { fareProductTypeConfigs, preassignedFareProducts } = useFirestoreConfigurationContext();
  const { benefits = [] } = useOperatorBenefitsForFareProduct(preassignedFareProductId);
  const config = fareProductTypeConfigs.find(({ type }) => type === fareProductTypeConfigType);
  const product = findReferenceDataById(preassignedFareProducts, preassignedFareProductId);
  const description = useTextForLanguage(product?.productDescription);

  return (
    <FullScreenView
      headerProps={{ title: t(texts.title), leftButton: { type: 'close' } }}
      contentColor={theme.color.background.neutral[1]}
    >
      <View style={styles.content}>
        {description ? (
          <>
            <ContentHeading text={t(texts.descriptionHeading)} />
            <Section>
              <GenericSectionItem>
                <View style={styles.description}>
                  {config ? <ProductType config={config} /> : null}
                  <ThemeText typography="body__secondary" isMarkdown>
                    {description}
                  </ThemeText>
                </View>
              </GenericSectionItem>
              {benefits.map((benefit) => (
                <MobilitySingleBenefitInfoSectionItem key={benefit.id} benefit={benefit} />
              ))}
            </Section>
          </>
        ) : null}
        {isTipsAndInformationEnabled ? (
          <>
            <ContentHeading text={t(texts.tipsInformation)} />
            <TipsAndInformation />
          </>
        ) : null}
      </View>
    </FullScreenView>
  );
}

function ProductType({ config }: { config: FareProductTypeConfig }) {
  const styles = useStyles();
  return (
    <View style={styles.productType}>
      <TransportationIconBoxList modes={config.transportModes} iconSize="xSmall" />
      <ThemeText typography="body__primary--bold" style={styles.name}>
        {useTextForLanguage(config.name)}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.small, padding: spacing.medium },
  description: { flex: 1, gap: spacing.small },
  productType: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
}));
