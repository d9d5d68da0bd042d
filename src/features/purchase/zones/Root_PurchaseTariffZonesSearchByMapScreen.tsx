import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TariffZonesTexts } from '@/core/translations/TariffZonesTexts';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { useFollowedValue } from '@/ui/components/useFollowedValue';
import { StyleSheet } from '@/ui/theme';
import type { Side } from '../selection/changeZone';
import { isSingleZoneProduct } from '../selection/selectionRules';
import type { PurchaseSelection } from '../types';
import { TariffZonesSelectorButtons } from './TariffZonesSelectorButtons';
import { TariffZonesSelectorMap } from './TariffZonesSelectorMap';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseTariffZonesSearchByMapScreen'>;

/** Changes the zones of a ticket. Only saving them tells the overview. */
export function Root_PurchaseTariffZonesSearchByMapScreen({ route }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [selection, setSelection] = useFollowedValue(route.params.selection);
  const isSingleZone = isSingleZoneProduct(selection);
  // Most tickets begin where the traveller is.
  const [selectNext, setSelectNext] = useState<Side>(isSingleZone ? 'from' : 'to');

  const select = (newSelection: PurchaseSelection) => {
    setSelection(newSelection);
    setSelectNext(isSingleZone || selectNext === 'to' ? 'from' : 'to');
  };

  return (
    <View style={styles.page}>
      <FullScreenHeader
        title={t(TariffZonesTexts.header.title[isSingleZone ? 'singleZone' : 'multipleZone'])}
        leftButton={{ type: 'back' }}
      />
      <View style={styles.buttons}>
        <TariffZonesSelectorButtons
          selection={selection}
          selectNext={selectNext}
          onVenueSearchClick={(fromOrTo) =>
            openRoute('Root_PurchaseTariffZonesSearchByTextScreen', { fromOrTo, selection })
          }
        />
      </View>
      <TariffZonesSelectorMap
        selection={selection}
        selectNext={selectNext}
        onSelect={select}
        onSave={() =>
          openRoute('Root_PurchaseOverviewScreen', { mode: 'Ticket', selection, onFocusElement: 'zones' })
        }
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  buttons: {
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.medium,
    backgroundColor: color.background.accent[0].background,
  },
}));
