import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { toFormFactorEnum } from '@/domain/mobility/enums';
import { getNewFilterState } from '@/domain/mobility/getNewFilterState';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { GivenBenefit, MapFilter } from '@/domain/mobility/types';
import { useOperators } from '@/domain/mobility/useOperators';
import { useUserMapFilters } from '@/domain/mobility/useUserMapFilters';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { ThemeText } from '@/ui/components/ThemeText';
import { TileWithButton } from '@/ui/components/TileWithButton';
import { type InteractiveColor, StyleSheet } from '@/ui/theme';
import { Map } from '@/ui/theme/icons/map';
import { BenefitImageAsset } from './BenefitImage';

interface TileLook {
  interactiveColor: InteractiveColor;
  /** Gets the map's new filter, which shows the operator. */
  onNavigateToMap: (filter: MapFilter) => void;
}
type Props = TileLook & { benefits: GivenBenefit[]; style?: StyleProp<ViewStyle> };

/** Two tiles stand side by side, and the last of an odd number has a line of its own. */
export const BenefitTiles = ({ benefits, style, ...look }: Props) => (
  <View style={[styles.tiles, style]}>
    {benefits.map((benefit) => (
      <BenefitTile key={benefit.operatorId + benefit.id} benefit={benefit} {...look} style={styles.tile} />
    ))}
  </View>
);

type TileProps = TileLook & { benefit: GivenBenefit; style?: StyleProp<ViewStyle> };

function BenefitTile({ benefit, interactiveColor, onNavigateToMap, style }: TileProps) {
  const themedStyles = useStyles();
  const { t, language } = useTranslation();
  const showOnMap = useShowOnMap(benefit);
  const formFactor = toFormFactorEnum(benefit.formFactors[0]);
  const name = t(MobilityTexts.formFactor(formFactor));
  const description = getTextForLanguage(benefit.ticketDescription, language) ?? '';
  return (
    <TileWithButton
      mode="compact"
      interactiveColor={interactiveColor}
      onPress={async () => onNavigateToMap(await showOnMap())}
      accessibilityLabel={[name, description].join(screenReaderPause)}
      accessibilityHint={t(MobilityTexts.showInMapA11yLabel)}
      buttonText={t(MobilityTexts.showInMap)}
      buttonSvg={Map}
      style={style}
    >
      <View style={themedStyles.image}>
        <BenefitImageAsset formFactor={formFactor} svgProps={{ width: 28, height: 19 }} />
      </View>
      <ThemeText typography="body__tertiary--bold" color={interactiveColor.default}>
        {name}
      </ThemeText>
      <ThemeText typography="body__tertiary" color="secondary" style={themedStyles.description}>
        {description}
      </ThemeText>
    </TileWithButton>
  );
}

/** Switches the benefit's operator on in the map's filter, for all the vehicles that it is good for. */
function useShowOnMap({ formFactors, operatorId }: GivenBenefit) {
  const { getMapFilter, setMapFilter } = useUserMapFilters();
  const { byFormFactor } = useOperators();
  return async () => {
    const filter = await getMapFilter();
    const changes = formFactors.map((formFactor) => [
      formFactor,
      getNewFilterState(true, operatorId, filter.mobility[formFactor], byFormFactor(formFactor)),
    ]);
    const changed = { ...filter, mobility: { ...filter.mobility, ...Object.fromEntries(changes) } };
    await setMapFilter(changed);
    return changed;
  };
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  tile: { width: '40%', flexGrow: 1 },
});

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  image: { marginBottom: spacing.small },
  description: { marginTop: spacing.xSmall },
}));
