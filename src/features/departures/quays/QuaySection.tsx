import { ActivityIndicator, View } from 'react-native';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { ThemeText } from '@/ui/components/ThemeText';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { getQuayName } from '@/ui/components/transportModes';
import { useFollowedValue } from '@/ui/components/useFollowedValue';
import { StyleSheet } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ExpandLess, ExpandMore } from '@/ui/theme/icons/navigation';
import { EstimatedCallList, type NavigateToDetails } from '../estimated-calls/EstimatedCallList';
import { SituationSectionItem } from '../situations/SituationSectionItem';
import { isSituationValidAtDate } from '../situations/situations';
import type { EstimatedCall, Quay, StopPlacesMode } from '../types';
import { comparePublicCodes } from './comparePublicCodes';

interface QuaySectionProps {
  quay: Quay;
  /** The departures of all quays on the screen. */
  data: EstimatedCall[] | null;
  /** All of them, unless told otherwise. */
  departuresPerQuay?: number;
  isLoading: boolean;
  didLoadingDataFail: boolean;
  /** Leads to the quay alone, from among the others of its stop place. */
  navigateToQuay?: (quay: Quay) => void;
  navigateToDetails?: NavigateToDetails;
  showOnlyFavorites: boolean;
  addedFavoritesVisibleOnDashboard?: boolean;
  /** Now, unless told otherwise. */
  searchDate?: string;
  mode: StopPlacesMode;
  testID: string;
}

const texts = DeparturesTexts;

/** A quay with what is up there and its departures. */
export function QuaySection({
  quay,
  data,
  departuresPerQuay,
  isLoading,
  didLoadingDataFail,
  navigateToQuay,
  navigateToDetails,
  showOnlyFavorites,
  addedFavoritesVisibleOnDashboard = false,
  searchDate,
  mode,
  testID,
}: QuaySectionProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { favoriteDepartures } = useFavoritesContext();
  const hasFavorites = favoriteDepartures.some(({ quayId }) => quayId === quay.id);
  const [isFolded, setIsFolded] = useFollowedValue(!!navigateToQuay && showOnlyFavorites && !hasFavorites);

  const allDepartures = getDeparturesForQuay(data, quay);
  const departures = (
    mode === 'Favourite'
      ? [...allDepartures].sort((a, b) => compareByLineNameAndDesc(t, a, b))
      : allDepartures
  ).slice(0, departuresPerQuay || undefined);
  const hasMore = !!departuresPerQuay && allDepartures.length > departuresPerQuay;

  return (
    <Section style={styles.section} testID={testID}>
      <QuayHeader quay={quay} isFolded={isFolded} onPress={() => setIsFolded(!isFolded)} testID={testID} />
      {isFolded ? null : (
        <>
          {quay.situations.filter(isSituationValidAtDate(searchDate)).map((situation) => (
            <SituationSectionItem key={situation.id} situation={situation} />
          ))}
          {departures.length > 0 ? (
            <EstimatedCallList
              quay={quay}
              departures={departures}
              mode={mode}
              addedFavoritesVisibleOnDashboard={addedFavoritesVisibleOnDashboard}
              navigateToDetails={navigateToDetails}
            />
          ) : null}
          {data && !isLoading && departures.length === 0 ? (
            <Remark text={t(showOnlyFavorites ? texts.noDeparturesForFavorites : texts.noDepartures)} />
          ) : null}
          {didLoadingDataFail && !isLoading ? <Remark text={t(texts.message.noData)} /> : null}
          {isLoading ? (
            <GenericSectionItem>
              <ActivityIndicator style={styles.fullWidth} />
            </GenericSectionItem>
          ) : null}
          {navigateToQuay && (mode !== 'Favourite' || hasMore) ? (
            <LinkSectionItem
              text={t(texts.quaySection.moreDepartures)}
              textType="body__primary--bold"
              icon="arrow-right"
              onPress={() => navigateToQuay(quay)}
              accessibility={{ accessibilityHint: t(texts.quaySection.a11yToQuayHint) }}
              testID={`${testID}More`}
            />
          ) : null}
        </>
      )}
    </Section>
  );
}

type QuayHeaderProps = SectionItemProps & {
  quay: Quay;
  isFolded: boolean;
  onPress: () => void;
};

function QuayHeader({ quay, isFolded, onPress, testID, ...props }: QuayHeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <GenericClickableSectionItem
      {...props}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityState={{ expanded: !isFolded }}
      accessibilityHint={t(isFolded ? texts.quaySection.a11yExpand : texts.quaySection.a11yMinimize)}
    >
      <View style={styles.header} testID={`${testID}HideAction`}>
        <View style={styles.names}>
          <ThemeText typography="body__secondary--bold" color="secondary" testID={`${testID}Name`}>
            {getQuayName(quay)}
          </ThemeText>
          {quay.description ? (
            <ThemeText typography="body__secondary" color="secondary" testID={`${testID}Description`}>
              {quay.description}
            </ThemeText>
          ) : null}
        </View>
        <ThemeIcon svg={isFolded ? ExpandMore : ExpandLess} />
      </View>
    </GenericClickableSectionItem>
  );
}

function Remark({ text, ...props }: SectionItemProps & { text: string }) {
  const styles = useStyles();
  return (
    <GenericSectionItem {...props}>
      <ThemeText color="secondary" style={styles.remark}>
        {text}
      </ThemeText>
    </GenericSectionItem>
  );
}

export const getDeparturesForQuay = (calls: EstimatedCall[] | null | undefined, { id }: Pick<Quay, 'id'>) =>
  calls?.filter((call) => call?.quay?.id === id) ?? [];

/** Lines by number, and the variations of one by where they go. */
export function compareByLineNameAndDesc(
  t: (text: TranslatedText) => string,
  a: EstimatedCall,
  b: EstimatedCall,
) {
  const byCode = comparePublicCodes(a.serviceJourney.line.publicCode, b.serviceJourney.line.publicCode);
  if (byCode) return byCode;
  const destinations = [a, b].map(({ destinationDisplay }) =>
    formatDestinationDisplay(t, destinationDisplay),
  );
  const [destinationA, destinationB] = destinations;
  if (!destinationA || !destinationB) return Number(!destinationA) - Number(!destinationB);
  return destinationA.localeCompare(destinationB);
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  section: { margin: spacing.medium },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  names: { flex: 1 },
  fullWidth: { flex: 1 },
  remark: { flex: 1, textAlign: 'center' },
}));
