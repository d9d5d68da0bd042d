/*
 * Draws one section with the row components under each other, each carrying its own component
 * name, so that one can compare them under a given section type. The type goes to the Section
 * alone. Handlers write the callback's name to the action log and change nothing, so the counter
 * is still given 2, the phone field 47 and the radio rows their fixed selection.
 * SectionContentProps is a type-only import, which leaves no dependency on sectionStory at run
 * time.
 */
import type { FavoriteDeparture, FavoriteLocation } from '@/features/favorites/types';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { ButtonSectionItem } from '@/ui/components/sections/ButtonSectionItem';
import { CounterSectionItem } from '@/ui/components/sections/CounterSectionItem';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { FavoriteDepartureSectionItem } from '@/ui/components/sections/FavoriteDepartureSectionItem';
import { FavoriteSectionItem } from '@/ui/components/sections/FavoriteSectionItem';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { InternalLabeledSectionItem } from '@/ui/components/sections/InternalLabeledSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { RadioSectionItem } from '@/ui/components/sections/RadioSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { Warning } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useLogAction } from '../ActionLogContext';
import type { SectionContentProps } from './sectionStory';

/**
 * This row gets no text or label prop, so quayName carries the component's name. Sub mode, quay
 * code and destination are left out, which makes this the sparse case.
 */
const favoriteDeparture: FavoriteDeparture = {
  id: '1',
  lineId: '3',
  lineLineNumber: '3',
  lineTransportationMode: 'bus',
  quayId: '4',
  quayName: 'FavoriteDepartureSectionItem',
};

/**
 * Again the component's name takes the place of real data, as both name and label of the location.
 * The favourite itself has no emoji and no name, so the location is all that the row can take its
 * text from.
 */
const favoriteLocation: FavoriteLocation = {
  id: '1',
  location: {
    id: '2',
    name: 'FavoriteSectionItem',
    label: 'FavoriteSectionItem',
    layer: 'address',
    coordinates: { longitude: 3, latitude: 4 },
    resultType: 'favorite',
    favoriteId: '5',
  },
};

/** Every kind of row. */
export function ListedSectionItems({ type }: SectionContentProps) {
  // This is a hook, so it must be called here at the top of the component and not inside a
  // handler; the handlers below close over the function it returns.
  const logAction = useLogAction();
  // Shared by the rows that get an onPress, so the log tells that a row was pressed but not which
  // one. Other callbacks, such as addCount or onValueChange, log their own names. The markdown
  // subtext of the last row is written in braces, because a plain JSX attribute string would keep
  // the backslash and the n as two characters and give no line break.
  const press = () => logAction('onPress');
  return (
    <Section type={type} style={{ margin: 12 }}>
      <HeaderSectionItem text="HeaderSectionItem" />
      <ButtonSectionItem label="ButtonSectionItem" accessibilityRole="button" onPress={press} />
      <RadioSectionItem text="RadioSectionItem" selected={false} onPress={press} />
      <RadioSectionItem text="RadioSectionItem selected" selected onPress={press} />
      <RadioSectionItem text="RadioSectionItem transparent" selected={false} transparent onPress={press} />
      <RadioSectionItem text="RadioSectionItem transparent selected" selected transparent onPress={press} />
      <CounterSectionItem
        text="CounterSectionItem"
        count={2}
        addCount={() => logAction('addCount')}
        removeCount={() => logAction('removeCount')}
      />
      <ExpandableSectionItem text="ExpandableSectionItem" expandContent={<ThemeText>Content</ThemeText>} />
      <FavoriteDepartureSectionItem favorite={favoriteDeparture} />
      <FavoriteSectionItem favorite={favoriteLocation} />
      <GenericClickableSectionItem accessibilityRole="button" onPress={press}>
        <ThemeText>GenericClickableSectionItem</ThemeText>
      </GenericClickableSectionItem>
      <GenericSectionItem>
        <ThemeText>GenericSectionItem</ThemeText>
      </GenericSectionItem>
      <InternalLabeledSectionItem label="InternalLabeledSectionItem">
        <ThemeText>Content</ThemeText>
      </InternalLabeledSectionItem>
      <LinkSectionItem text="LinkSectionItem" onPress={press} />
      <LocationInputSectionItem label="LocationInputSectionItem" onPress={press} />
      <MessageSectionItem messageType="valid" message="MessageSectionItem" />
      <PhoneInputSectionItem
        label="PhoneInputSectionItem"
        prefix="47"
        onChangePrefix={() => logAction('onChangePrefix')}
      />
      <TextInputSectionItem label="TextInputSectionItem" />
      <ToggleSectionItem text="ToggleSectionItem" onValueChange={() => logAction('onValueChange')} />
      <ToggleSectionItem
        text="ToggleSectionItem"
        leftImage={<ThemeIcon svg={Warning} />}
        subtext={'1. This is a list \n 2. made with markdown'}
        isSubtextMarkdown
        onValueChange={() => logAction('onValueChange')}
      />
    </Section>
  );
}
