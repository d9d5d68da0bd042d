/*
 * Lists benefits as tiles, each with a button that leads to the map. A press reads the saved
 * filter, switches the benefit's operator on, saves the result and only then passes it to
 * onNavigateToMap. BenefitTiles decides once for the whole list whether tiles keep room for an
 * image. A tile names and pictures only the first form factor of its benefit, but the filter is
 * changed for all of them.
 */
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
import { BenefitImageAsset, hasBenefitImage } from './BenefitImage';

/**
 * Also sets the height of the space for an image, so that a tile without a picture is as tall
 * there as one with it.
 */
const IMAGE_SIZE = { width: 28, height: 19 };

interface TileLook {
  interactiveColor: InteractiveColor;
  /** Gets the map's new filter, which shows the operator. */
  onNavigateToMap: (filter: MapFilter) => void;
}
type Props = TileLook & { benefits: GivenBenefit[]; style?: StyleProp<ViewStyle> };

/** Two tiles stand side by side, and the last of an odd number has a line of its own. */
export function BenefitTiles({ benefits, style, ...look }: Props) {
  // One picture is enough to give each tile the space. Only first form factors are asked, since
  // tiles show no others.
  const hasImages = benefits.some((benefit) => hasBenefitImage(getFormFactor(benefit)));
  return (
    <View style={[styles.tiles, style]}>
      {benefits.map((benefit) => (
        <BenefitTile
          key={benefit.operatorId + benefit.id}
          benefit={benefit}
          hasRoomForImage={hasImages}
          {...look}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

/** The one that a tile names and shows. */
const getFormFactor = ({ formFactors }: GivenBenefit) => toFormFactorEnum(formFactors[0]);

type TileProps = TileLook & {
  benefit: GivenBenefit;
  /** Names stand in one line, also beside a tile without an image. */
  hasRoomForImage: boolean;
  style?: StyleProp<ViewStyle>;
};

function BenefitTile({ benefit, hasRoomForImage, interactiveColor, onNavigateToMap, style }: TileProps) {
  const themedStyles = useStyles();
  const { t, language } = useTranslation();
  // Only prepares the change: the filter is neither read nor written until the button is pressed.
  const showOnMap = useShowOnMap(benefit);
  const formFactor = getFormFactor(benefit);
  const name = t(MobilityTexts.formFactor(formFactor));
  // A missing text becomes an empty one, so that the spoken label is still a plain string.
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
      {hasRoomForImage ? (
        <View style={themedStyles.image}>
          <BenefitImageAsset formFactor={formFactor} svgProps={IMAGE_SIZE} />
        </View>
      ) : null}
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
    // Read at the press and not at render, so that changes made elsewhere in the meantime are
    // kept.
    const filter = await getMapFilter();
    // One pair for each form factor, all worked out from the filter as it was read. If operator b
    // is good for BICYCLE and CAR, and the filter has only a for BICYCLE and nothing for CAR, the
    // pairs give BICYCLE a and b, and CAR b.
    const changes = formFactors.map((formFactor) => [
      formFactor,
      getNewFilterState(true, operatorId, filter.mobility[formFactor], byFormFactor(formFactor)),
    ]);
    // The new pairs come last and replace the old entries. Form factors that the benefit doesn't
    // cover keep theirs, and the filter that was read is copied, not altered.
    const changed = { ...filter, mobility: { ...filter.mobility, ...Object.fromEntries(changes) } };
    // Waited for, so that the map isn't opened before the filter is stored. If saving fails, there
    // is no navigation.
    await setMapFilter(changed);
    return changed;
  };
}

/**
 * Two tiles of 40% and the gap fit on a line of usual width, while a third would need 120% and
 * wraps. Growing fills what is left, which gives a lone last tile the whole line.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  tile: { width: '40%', flexGrow: 1 },
});

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  image: { height: IMAGE_SIZE.height, marginBottom: spacing.small },
  description: { marginTop: spacing.xSmall },
}));
