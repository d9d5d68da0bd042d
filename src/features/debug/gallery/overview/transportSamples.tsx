/*
 * Draws transport icons in rows and lists for the gallery. One table of modes feeds the row of
 * single boxes as well as the longer lists of what a ticket is good for, so an entry added there
 * reaches all of them. A second, shorter table gives those lists a case with just two modes.
 */
import { View } from 'react-native';
import { CounterIconBox } from '@/ui/components/CounterIconBox';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';
import { TransportationIconBoxList } from '@/ui/components/TransportationIconBoxList';
import { TransportModes } from '@/ui/components/TransportModesLine';
import { StyleSheet } from '@/ui/theme';
import type { SampleGroup } from './SampleGroup';

/**
 * Plain bus and plain water stand beside entries with a subMode, so both cases are drawn. The
 * order here is the order of the boxes.
 */
const modes = [
  { mode: 'bus', subMode: 'localBus' },
  { mode: 'bus' },
  { mode: 'bus', subMode: 'nightBus' },
  { mode: 'bus', subMode: 'airportLinkBus' },
  { mode: 'water', subMode: 'localPassengerFerry' },
  { mode: 'water' },
  { mode: 'tram' },
  { mode: 'rail' },
  { mode: 'metro' },
  { mode: 'air' },
  { mode: 'foot' },
  { mode: 'bicycle' },
  { mode: 'scooter' },
  { mode: 'car' },
];
const ferryAndBus = [{ mode: 'water' }, { mode: 'bus' }];
/**
 * The mode alone would not do as a React key, since bus occurs four times. A local bus gets
 * "buslocalBus"; the default keeps a missing subMode from being joined on as the word undefined.
 * Each pair of mode and subMode may occur only once.
 */
const keyOf = ({ mode, subMode = '' }: (typeof modes)[number]) => mode + subMode;

export const transportSamples: SampleGroup = {
  title: 'Transport',
  // Spreading an entry passes its mode and subMode as props. The flexible bus is written out after
  // the mapped boxes, so it needs no key.
  samples: () => ({
    'Means of transport': (
      <View style={styles.row}>
        {modes.map((mode) => (
          <TransportationIconBox key={keyOf(mode)} {...mode} />
        ))}
        <TransportationIconBox mode="bus" isFlexible />
      </View>
    ),
    'With a line number, standard size, disabled': (
      <View style={styles.row}>
        <TransportationIconBox mode="bus" subMode="localBus" lineNumber="3" />
        <TransportationIconBox mode="bus" lineNumber="901" />
        <TransportationIconBox mode="water" lineNumber="1145" type="standard" />
        <TransportationIconBox mode="bus" type="standard" />
        <TransportationIconBox mode="bus" disabled />
      </View>
    ),
    'Sizes, and how many more': (
      <View style={styles.row}>
        {(['xSmall', 'small', 'normal', 'large'] as const).map((size) => (
          <TransportationIconBox key={size} mode="water" size={size} />
        ))}
        <CounterIconBox count={2} size="small" textType="body__tertiary" />
        <CounterIconBox count={2} />
        <CounterIconBox count={12} spacing="standard" />
      </View>
    ),
    'What a ticket is good for': (
      <>
        <TransportationIconBoxList modes={ferryAndBus} />
        <TransportationIconBoxList modes={modes} />
        <TransportationIconBoxList modes={modes} iconSize="xSmall" />
        <TransportModes modes={ferryAndBus} />
        <TransportModes modes={ferryAndBus} iconSize="xSmall" disabled />
        <TransportModes modes={modes} customTransportModeText="All public transport" />
      </>
    ),
  }),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
