/*
 * Fills the gallery's group of section rows: links, buttons, expandable rows, counters,
 * favourites, free content, messages and a divider. The fixed data at the top feeds the favourites
 * and the counters, and the samples function puts it into elements each time it is called. It
 * takes the theme's colours from its caller, for the destructive link and for the counters. The
 * counts are the only state kept here, held by a Chooser; the press handlers do nothing.
 */
import type { FavoriteDeparture, FavoriteLocation } from '@/features/favorites/types';
import { Divider } from '@/ui/components/Divider';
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
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { Date as DateIcon, Time } from '@/ui/theme/icons/time';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { Chooser } from './Chooser';
import type { SampleGroup } from './SampleGroup';

/**
 * One handler shared by the rows that want a press. The second favourite and the disabled content
 * row get no handler at all.
 */
const noop = () => undefined;

/**
 * Carries a sub mode, a quay code and a destination with a via stop, so the row has all of these
 * to work with.
 */
const favoriteDeparture: FavoriteDeparture = {
  id: '1',
  lineId: '3',
  lineLineNumber: '3',
  lineTransportationMode: 'bus',
  lineTransportationSubMode: 'localBus',
  quayId: '4',
  quayName: 'Storhamn rutebilstasjon',
  quayPublicCode: 'B',
  destinationDisplay: { frontText: 'Tindetoppen', via: ['Torget'] },
};

/**
 * The id here and the favoriteId inside location are both 1 and belong together, while location.id
 * is separate. The samples use this object twice: once as it is, and once spread into a copy with
 * emoji set to undefined. The undefined has to come after the spread, or the house would win. The
 * copy is shallow, so both rows share one location object.
 */
const favoriteLocation: FavoriteLocation = {
  id: '1',
  emoji: '🏡',
  name: 'Home',
  location: {
    id: '2',
    name: 'Storgata 14',
    label: 'Storgata 14, Storhamn',
    layer: 'address',
    coordinates: { longitude: 6.22, latitude: 62.4 },
    resultType: 'favorite',
    favoriteId: '1',
  },
};

/**
 * The const assertion keeps the names as the literal types Adult and Child, so counts[name] can be
 * checked against the keys of the Chooser's start value. A new traveller therefore needs a count
 * there too; without one, adding 1 to undefined would give NaN. Child states ages as undefined, so
 * both entries have the same fields and its row gets no subtext.
 */
const travellers = [
  { name: 'Adult', ages: 'From 18 to 66 years' },
  { name: 'Child', ages: undefined },
] as const;

export const rowSamples: SampleGroup = {
  title: 'Rows',
  // Each counter writes the whole counts object back, spreading the old one first so that the
  // other traveller's number survives. From { Adult: 2, Child: 0 }, one call of addCount for Adult
  // gives { Adult: 3, Child: 0 }, and removeCount then brings it back to 2. The computed key must
  // come after the spread to replace the old number. The traveller's name serves as React key,
  // text, testID and index into the counts, so names must be unique.
  samples: ({ color }) => ({
    'Rows that lead somewhere': (
      <Section>
        <HeaderSectionItem text="My account" subtitle="Payment and receipts" />
        <LinkSectionItem text="Payment cards" onPress={noop} />
        <LinkSectionItem text="Ticket history" subtitle="Tickets of the last two years" onPress={noop} />
        <LinkSectionItem text="Travel aid" label="new" onPress={noop} />
        <LinkSectionItem text="Terms" icon="external-link" onPress={noop} />
        <LinkSectionItem text="Bonus programme" disabled onPress={noop} />
        <LinkSectionItem
          text="Delete my profile"
          interactiveColor={color.interactive.destructive}
          onPress={noop}
        />
      </Section>
    ),
    'Spacious and slim': (
      <>
        <Section type="spacious">
          <LinkSectionItem text="Payment cards" onPress={noop} />
          <LinkSectionItem text="Ticket history" onPress={noop} />
        </Section>
        <Section type="slim">
          <GenericSectionItem>
            <ThemeText>A slim row</ThemeText>
          </GenericSectionItem>
          <GenericSectionItem>
            <ThemeText>Another one</ThemeText>
          </GenericSectionItem>
        </Section>
      </>
    ),
    'Fields that open something': (
      <Section>
        <ButtonSectionItem
          accessibilityRole="button"
          label="When"
          value="Now"
          icon={<ThemeIcon svg={Time} />}
          onPress={noop}
        />
        <ButtonSectionItem
          accessibilityRole="button"
          label="Zone"
          placeholder="Choose a zone"
          icon="expand-more"
          onPress={noop}
        />
        <ButtonSectionItem
          accessibilityRole="button"
          label="Valid from"
          value="Monday 14 October at 08:15"
          inlineValue={false}
          highlighted
          icon={<ThemeIcon svg={DateIcon} />}
          onPress={noop}
        />
      </Section>
    ),
    'Rows that open and close': (
      <Section>
        <ExpandableSectionItem text="Who needs a ticket?" expandContent={<ThemeText>Everybody.</ThemeText>} />
        <ExpandableSectionItem
          text="What may I take along?"
          initiallyExpanded
          showIconText
          expandContent={<ThemeText>A pram, a dog and as much luggage as you can carry.</ThemeText>}
        />
        <ExpandableSectionItem text="Bicycles" label="beta" expandContent={<ThemeText>Soon.</ThemeText>} />
      </Section>
    ),
    Counters: (
      <Chooser start={{ Adult: 2, Child: 0 }}>
        {(counts, setCounts) => (
          <Section>
            {travellers.map(({ name, ages }) => (
              <CounterSectionItem
                key={name}
                text={name}
                subtext={ages}
                count={counts[name]}
                addCount={() => setCounts({ ...counts, [name]: counts[name] + 1 })}
                removeCount={() => setCounts({ ...counts, [name]: counts[name] - 1 })}
                color={color.interactive[2]}
                testID={name}
              />
            ))}
          </Section>
        )}
      </Chooser>
    ),
    Favourites: (
      <Section>
        <FavoriteSectionItem favorite={favoriteLocation} onPress={noop} testID="home" />
        <FavoriteSectionItem favorite={{ ...favoriteLocation, emoji: undefined }} testID="place" />
        <FavoriteDepartureSectionItem favorite={favoriteDeparture} onPress={noop} />
      </Section>
    ),
    'Any content': (
      <Section>
        <GenericClickableSectionItem accessibilityRole="button" onPress={noop}>
          <ThemeText>A row to press</ThemeText>
        </GenericClickableSectionItem>
        <GenericClickableSectionItem accessibilityRole="button" disabled>
          <ThemeText>Not now</ThemeText>
        </GenericClickableSectionItem>
        <GenericClickableSectionItem active accessibilityRole="button" onPress={noop}>
          <ThemeText>The chosen row</ThemeText>
        </GenericClickableSectionItem>
        <GenericSectionItem transparent>
          <ThemeText>A transparent row</ThemeText>
        </GenericSectionItem>
        <InternalLabeledSectionItem label="Colour scheme" subtext="For this phone only" leftIcon={Time}>
          <ThemeText color="secondary">Dark</ThemeText>
        </InternalLabeledSectionItem>
      </Section>
    ),
    Messages: (
      <Section>
        <LinkSectionItem text="Single ticket" onPress={noop} />
        <MessageSectionItem
          messageType="info"
          title="From Monday"
          message="New timetables for all ferries."
        />
        <MessageSectionItem messageType="valid" message="The ticket is paid." />
        <MessageSectionItem
          messageType="warning"
          message="The stop has moved."
          onPressConfig={{ text: 'Show the map', action: noop }}
        />
        <MessageSectionItem messageType="error" message="The ferry is cancelled." />
      </Section>
    ),
    Divider: (
      <Section>
        <GenericSectionItem>
          <ThemeText>Above</ThemeText>
          <Divider style={{ flex: 1, marginVertical: 8 }} />
          <ThemeText>Below</ThemeText>
        </GenericSectionItem>
      </Section>
    ),
  }),
};
