/*
 * Lets the traveller pick one harbor, and the selection in the route decides which: the departure
 * if none is set, otherwise the destination. The harbors are loaded as one list and HarborResults
 * narrows it down, so typing starts no new request. Choosing a harbor builds a new selection and
 * opens the overview screen with it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { type Ref, useState } from 'react';
import type { TextInput } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useDebounce } from '@/core/utils/useDebounce';
import type { Harbor } from '@/domain/transit/harbors/types';
import { useHarbors } from '@/domain/transit/harbors/useHarbors';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { HarborResults } from './HarborResults';
import { HarborSearchTexts } from './HarborSearchTexts';
import { SearchPage, TYPING_PAUSE_MS } from './SearchPage';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseHarborSearchScreen'>;

const texts = HarborSearchTexts;

/** Finds where the boat leaves or, once that is chosen, where it goes. */
export function Root_PurchaseHarborSearchScreen({ route }: Props) {
  const { selection } = route.params;
  const { t } = useTranslation();
  const builder = usePurchaseSelectionBuilder();
  const [text, setText] = useState('');
  // The field shows text at once, while the results follow searchText. Typing 'vik' without a
  // pause of 200 ms rearranges the list once, not three times.
  const searchText = useDebounce(text, TYPING_PAUSE_MS);

  // Tells the two steps apart everywhere below: the query, the end that is filled, the title, the
  // label and the heading of the results.
  const from = selection.stopPlaces?.from;
  const { transportModes } = selection.fareProductTypeConfig;
  // The id is undefined while the departure is being chosen, so one call serves both steps.
  const { data: harbors, isLoading, isError, refetch } = useHarbors(from?.id, transportModes);

  function select(harbor: Harbor) {
    // Builds on the selection from the route, the same one that from was read from, so the harbor
    // lands at the end the title asked for.
    const changed = builder.fromSelection(selection);
    // Names the field just filled, so that the overview can put the focus there.
    openRoute('Root_PurchaseOverviewScreen', {
      mode: 'Ticket',
      selection: (from ? changed.toStopPlace(harbor) : changed.fromStopPlace(harbor)).build(),
      onFocusElement: from ? 'toHarbor' : 'fromHarbor',
    });
  }

  // Loading and failure return early, so the list is drawn only when there are harbors to pass on.
  // A failure is both shown and announced, as a box that merely appears could go unnoticed with a
  // screen reader, and its button fetches again.
  function renderResults() {
    if (isLoading) return <Spinner />;
    if (isError) {
      const message = t(dictionary.genericErrorMsg);
      return (
        <>
          <ScreenReaderAnnouncement message={message} />
          <MessageInfoBox
            type="error"
            message={message}
            onPressConfig={{ text: t(dictionary.retry), action: () => void refetch() }}
          />
        </>
      );
    }
    return (
      <HarborResults
        harbors={harbors}
        onSelect={select}
        searchText={searchText}
        fromHarborName={from?.name}
      />
    );
  }

  // The title gives up the initial focus because the ref from useFocusOnLoad is put on the text
  // field instead; with both, the two would compete.
  return (
    <SearchPage
      title={t(from ? texts.header.titleTo : texts.header.titleFrom)}
      label={t(from ? texts.stopPlaces.to : texts.stopPlaces.from)}
      placeholder={t(texts.searchField.placeholder)}
      text={text}
      onChangeText={setText}
      setFocusOnLoad={false}
      ref={useFocusOnLoad() as Ref<TextInput>}
    >
      {renderResults()}
    </SearchPage>
  );
}
