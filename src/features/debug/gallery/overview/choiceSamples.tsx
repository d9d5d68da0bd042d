/*
 * Shows the components with which somebody picks one thing or turns something on. Most of them are
 * controlled: they draw the value they are given and report a press. `Chooser` therefore holds the
 * value around each sample that should react, and hands it down with the function that changes it.
 * Samples that should stand still get a fixed value and `noop`, or no handler at all.
 */
import { View } from 'react-native';
import { CheckboxWithLabel } from '@/ui/components/CheckboxWithLabel';
import { RadioBox } from '@/ui/components/RadioBox';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { RadioSectionItem } from '@/ui/components/sections/RadioSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { StyleSheet } from '@/ui/theme';
import { Delete, Edit } from '@/ui/theme/icons/actions';
import { Card } from '@/ui/theme/icons/ticketing';
import { ThemedTokenPhone, ThemedTokenTravelCard } from '@/ui/theme/themedIllustrations';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { Chooser } from './Chooser';
import type { SampleGroup } from './SampleGroup';

/**
 * For presses that must be accepted but change nothing.
 */
const noop = () => undefined;

/**
 * `name` is both the key and the text in the group below, so it must be unique. The sample starts
 * with the first object of this very list, not with a copy.
 */
const periods = [
  { name: 'Single ticket', details: '90 minutes' },
  { name: 'Day pass', details: '24 hours from now' },
  { name: 'Monthly pass', details: '30 days, also on the ferries between the islands' },
];
/**
 * `title` serves as key and as the chosen value, and the whole object is spread into `RadioBox`,
 * so its fields must carry the names of that component's props.
 */
const tokens = [
  { title: 'Travel card', description: 'A card that you carry', icon: <ThemedTokenTravelCard /> },
  { title: 'Phone', description: 'Your ticket in the app', icon: <ThemedTokenPhone /> },
];
/**
 * Without `onPress`, which is added where the segments are drawn, since it depends on the position
 * and on the `Chooser` around them.
 */
const times = [{ text: 'Now' }, { text: 'Departure', subtext: '08:15' }, { text: 'Arrival' }];

/**
 * Each `Chooser` has its own state, so a choice in one sample leaves the others alone.
 * `RadioSegments` gets one for each of three colours, and the disabled row at the end gets none,
 * with its index fixed at 0.
 */
export const choiceSamples: SampleGroup = {
  title: 'Choices',
  // With the cards, the value is the number itself: "1234" is selected at first and has the edit
  // icon, while "5678" has the delete icon. A press on "5678" swaps both. The third card stands
  // outside the loop and stays unselected, to show an action that is loading. The two checkboxes
  // share one boolean that starts as true, and the second shows its opposite. It ignores what it
  // is called with and flips the shared value, so a press on "Do not save it" at the start sets
  // false, which clears the first box and ticks the second.
  samples: ({ color }) => ({
    RadioGroupSection: (
      <Chooser start={periods[0]}>
        {(selected, select) => (
          <RadioGroupSection
            items={periods}
            keyExtractor={({ name }) => name}
            itemToText={({ name }) => name}
            itemToSubtext={({ details }) => details}
            selected={selected}
            onSelect={select}
            headerText="Choose a ticket"
          />
        )}
      </Chooser>
    ),
    'RadioSectionItem with an action': (
      <Chooser start="1234">
        {(selected, select) => (
          <Section>
            {['1234', '5678'].map((card) => (
              <RadioSectionItem
                key={card}
                text={`**** ${card}`}
                subtext="Expires 10/27"
                leftIcon={Card}
                selected={card === selected}
                onPress={() => select(card)}
                rightAction={{
                  icon: card === selected ? Edit : Delete,
                  accessibilityLabel: `Change card ${card}`,
                  onPress: noop,
                }}
              />
            ))}
            <RadioSectionItem
              text="**** 9012"
              leftIcon={Card}
              selected={false}
              onPress={noop}
              rightAction={{ icon: Delete, accessibilityLabel: 'Removing', onPress: noop, isLoading: true }}
            />
          </Section>
        )}
      </Chooser>
    ),
    RadioBox: (
      <Chooser start={tokens[0]!.title}>
        {(selected, select) => (
          <View accessibilityRole="radiogroup" style={styles.boxes}>
            {tokens.map((token) => (
              <RadioBox
                key={token.title}
                {...token}
                a11yLabel={`${token.title}, ${token.description}`}
                selected={token.title === selected}
                onPress={() => select(token.title)}
              />
            ))}
          </View>
        )}
      </Chooser>
    ),
    RadioSegments: (
      <>
        {[color.interactive[0], color.interactive[1], color.interactive[2]].map((choice, index) => (
          <Chooser key={index} start={0}>
            {(activeIndex, setActiveIndex) => (
              <RadioSegments
                color={choice}
                activeIndex={activeIndex}
                options={times.map((time, position) => ({
                  ...time,
                  // Stores the position and not the text, because `activeIndex` is a number: a
                  // press on "Arrival" stores 2.
                  onPress: () => setActiveIndex(position),
                }))}
              />
            )}
          </Chooser>
        ))}
        <RadioSegments
          color={color.interactive[2]}
          activeIndex={0}
          enabled={false}
          options={times.map((time) => ({ ...time, onPress: noop }))}
        />
      </>
    ),
    ToggleSectionItem: (
      <Section>
        <ToggleSectionItem text="Notifications" value />
        <ToggleSectionItem text="Use my phone's settings" />
        <ToggleSectionItem
          text="Share travel habits"
          subtext="Helps us to plan buses and ferries where people need them."
          label="new"
          leftImage={<ThemeIcon svg={Card} />}
        />
        <ToggleSectionItem text="Not available" disabled />
        <ToggleSectionItem text="Always on" value disabled />
      </Section>
    ),
    CheckboxWithLabel: (
      <Chooser<boolean> start>
        {(isChecked, check) => (
          <>
            <CheckboxWithLabel label="Save the card" checked={isChecked} onPress={check} />
            <CheckboxWithLabel
              label="Do not save it"
              checked={!isChecked}
              onPress={() => check(!isChecked)}
            />
          </>
        )}
      </Chooser>
    ),
  }),
};

/**
 * Places the boxes side by side.
 */
const styles = StyleSheet.create({ boxes: { flexDirection: 'row', gap: 12 } });
