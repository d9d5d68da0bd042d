/*
 * Shows the icons and illustrations of the theme, taken straight from their modules. A whole
 * module is imported as an object and its exports are walked through, so a new drawing in one of
 * these modules appears without a change here. A few samples written by hand come first, for
 * sizes, notification marks and the icons that are components of their own.
 */
import { View } from 'react-native';
import { FavoriteIcon } from '@/ui/components/FavoriteIcon';
import { RealtimeIcon } from '@/ui/components/RealtimeIcon';
import { StyleSheet, type Theme } from '@/ui/theme';
import * as actions from '@/ui/theme/icons/actions';
import * as brands from '@/ui/theme/icons/brands';
import * as devices from '@/ui/theme/icons/devices';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import * as map from '@/ui/theme/icons/map';
import * as mobility from '@/ui/theme/icons/mobility';
import * as navigation from '@/ui/theme/icons/navigation';
import * as paymentBrands from '@/ui/theme/icons/paymentBrands';
import * as places from '@/ui/theme/icons/places';
import * as profile from '@/ui/theme/icons/profile';
import * as status from '@/ui/theme/icons/status';
import * as tabs from '@/ui/theme/icons/tabs';
import * as ticketing from '@/ui/theme/icons/ticketing';
import * as time from '@/ui/theme/icons/time';
import * as transportation from '@/ui/theme/icons/transportation';
import * as transportationEntur from '@/ui/theme/icons/transportationEntur';
import type { Illustration } from '@/ui/theme/illustrations/drawIllustration';
import * as journeys from '@/ui/theme/illustrations/journeys';
import * as placePictures from '@/ui/theme/illustrations/places';
import * as tickets from '@/ui/theme/illustrations/tickets';
import * as travelToken from '@/ui/theme/illustrations/travelToken';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { SampleGroup } from './SampleGroup';

/**
 * The keys become the names of samples, in this order. Every export of these modules has to be a
 * `Drawing`, because each one is handed to `ThemeIcon`.
 */
const iconGroups: Record<string, Record<string, Drawing>> = {
  Actions: actions,
  Navigation: navigation,
  Tabs: tabs,
  Status: status,
  Time: time,
  Places: places,
  Map: map,
  Ticketing: ticketing,
  Brands: brands,
  Profile: profile,
  Devices: devices,
  Mobility: mobility,
  Transport: transportation,
  'Transport, solid': transportationEntur,
  'Payment brands': paymentBrands,
};
/**
 * Turns four modules into one flat list of components. `flatMap` also passes an index and the
 * array, which `Object.values` ignores. The names of the exports are lost on the way, so the
 * pictures below have their index as key.
 */
const illustrations: Illustration[] = [journeys, placePictures, tickets, travelToken].flatMap(Object.values);

/**
 * The export name is the key here, as it is unique within a module. It is not shown beside the
 * icon.
 */
const drawIcons = (icons: Record<string, Drawing>) => (
  <View style={styles.row}>
    {Object.entries(icons).map(([name, svg]) => (
      <ThemeIcon key={name} svg={svg} size="large" />
    ))}
  </View>
);

/**
 * Used for the plain icons and again for those with a notification, so the two rows can be
 * compared size by size.
 */
const sizes = ['xSmall', 'small', 'normal', 'large'] as const;

export const iconSamples: SampleGroup = {
  title: 'Icons and pictures',
  // Needs the whole theme and not only its colours, because each picture takes `theme` as a prop.
  // The row with notifications has five icons: one for each of the four sizes with a
  // `backgroundColor`, and a last large one without it. The icon groups are spread in after the
  // samples written above them, so a group called "Sizes" would replace that sample, while
  // "Pictures" comes later and would itself win.
  samples: (theme: Theme) => ({
    Sizes: (
      <View style={styles.row}>
        {sizes.map((size) => (
          <ThemeIcon key={size} svg={profile.User} size={size} />
        ))}
      </View>
    ),
    'With something new': (
      <View style={styles.row}>
        {sizes.map((size) => (
          <ThemeIcon
            key={size}
            svg={profile.User}
            size={size}
            notification={{
              color: theme.color.status.error.primary,
              backgroundColor: theme.color.background.neutral[1],
            }}
          />
        ))}
        <ThemeIcon
          svg={profile.User}
          size="large"
          notification={{ color: theme.color.status.valid.primary }}
        />
      </View>
    ),
    'Favourites and live times': (
      <View style={styles.row}>
        <FavoriteIcon />
        <FavoriteIcon favorite={{ emoji: '🏡' }} />
        <RealtimeIcon />
      </View>
    ),
    ...Object.fromEntries(Object.entries(iconGroups).map(([name, icons]) => [name, drawIcons(icons)])),
    Pictures: (
      <View style={styles.row}>
        {illustrations.map((Picture, index) => (
          <Picture key={index} theme={theme} width={160} height={120} />
        ))}
      </View>
    ),
  }),
};

/**
 * Rows wrap, since a group can hold more icons than fit on one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
