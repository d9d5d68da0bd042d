import { View, useWindowDimensions } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import type { Harbor } from '@/domain/transit/harbors/types';
import { useHarborsQuery } from '@/domain/transit/harbors/useHarborsQuery';
import { FareContractDetailItem } from '@/features/fare-contracts/parts/FareContractDetailItem';
import { FareContractFromTo } from '@/features/fare-contracts/parts/FareContractFromTo';
import { getTransportModeText } from '@/ui/components/getTransportModeText';
import { ThemeText } from '@/ui/components/ThemeText';
import { TileWithButton } from '@/ui/components/TileWithButton';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { getPlaceSelectionMode } from '../selection/selectionRules';
import { describePurchase, getTravellerTexts } from './describePurchase';
import { RecentFareContractsTexts } from './RecentFareContractsTexts';
import type { RecentFareContractEntry } from './recentPurchases';

const { titles, repeatPurchase } = RecentFareContractsTexts;

export interface RecentFareContractProps {
  recentFareContract: RecentFareContractEntry;
  /** Gets the harbours that are known, if the purchase was between two of them. */
  onSelect: (recentFareContract: RecentFareContractEntry, harbors: Harbor[]) => void;
  testID: string;
}

/** A purchase that one press makes again. */
export const RecentFareContract = (props: RecentFareContractProps) =>
  getPlaceSelectionMode(props.recentFareContract.fareProductTypeConfig) === 'stop-places' ? (
    <BoatPurchase {...props} />
  ) : (
    <Purchase {...props} harbors={[]} />
  );

function BoatPurchase(props: RecentFareContractProps) {
  const { transportModes } = props.recentFareContract.fareProductTypeConfig;
  const { data: harbors = [] } = useHarborsQuery(undefined, transportModes);
  return <Purchase {...props} harbors={harbors} />;
}

function Purchase({
  recentFareContract,
  harbors,
  onSelect,
  testID,
}: RecentFareContractProps & { harbors: Harbor[] }) {
  const { t, language } = useTranslation();
  const { color } = useThemeContext().theme;
  const styles = useStyles();
  const minWidth = 0.6 * useWindowDimensions().width;
  const interactiveColor = color.interactive[2];
  const travellers = getTravellerTexts(recentFareContract, { language });
  const hasManyKinds = travellers.length > 2;
  return (
    <TileWithButton
      mode="spacious"
      interactiveColor={interactiveColor}
      onPress={() => onSelect(recentFareContract, harbors)}
      accessibilityLabel={describePurchase(recentFareContract, harbors, { t, language })}
      accessibilityHint={t(repeatPurchase.a11yHint)}
      buttonText={t(repeatPurchase.label)}
      buttonSvg={ArrowRight}
      style={{ minWidth }}
      testID={testID}
    >
      <View style={styles.content}>
        <ThemeText
          typography="body__primary--bold"
          color={interactiveColor.default}
          testID={`${testID}Title`}
        >
          {getReferenceDataName(recentFareContract.preassignedFareProduct, language)}
        </ThemeText>
        <FareContractFromTo
          rfc={recentFareContract}
          mode="small"
          backgroundColor={color.background.neutral[0]}
        />
        <FareContractDetailItem
          content={[getTransportModeText(recentFareContract.fareProductTypeConfig.transportModes, t)]}
        />
        <FareContractDetailItem content={hasManyKinds ? travellers.slice(0, 1) : travellers} />
        {hasManyKinds ? (
          <ThemeText
            typography="body__tertiary"
            color={interactiveColor.default}
            testID={`${testID}TravellersOthers`}
          >
            {`+ ${travellers.length - 1} ${t(titles.moreTravelers)}`}
          </ThemeText>
        ) : null}
      </View>
    </TileWithButton>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ content: { gap: spacing.small } }));
