import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { FareProductTypeConfig, PreassignedFareProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet } from '@/ui/theme';
import { FareProductGroup } from './FareProductGroup';
import { groupFareProducts } from './groupFareProducts';

interface FareProductsProps {
  fareProducts: PreassignedFareProduct[];
  onProductSelect: (config: FareProductTypeConfig) => void;
}

/** All kinds of tickets that the traveller can buy. */
export function FareProducts({ fareProducts, onProductSelect }: FareProductsProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { fareProductTypeConfigs, fareProductGroups, firestoreConfigStatus } =
    useFirestoreConfigurationContext();
  const { customerProfile } = useTicketingContext();
  const groups = groupFareProducts(fareProducts, fareProductTypeConfigs, fareProductGroups, customerProfile);
  const onlyHeading = groups.length === 1 ? t(TicketingTexts.availableFareProducts.allTickets) : undefined;
  return (
    <View style={styles.groups}>
      {groups.length === 0 && firestoreConfigStatus === 'loading' ? <Spinner size="large" /> : null}
      {groups.map(({ heading, ...group }, index) => (
        <FareProductGroup
          key={index}
          {...group}
          heading={getTextForLanguage(heading, language) ?? onlyHeading}
          onProductSelect={onProductSelect}
        />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  groups: { padding: spacing.medium, gap: spacing.xLarge },
}));
