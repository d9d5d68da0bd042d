import { Animated } from 'react-native';
// @ts-expect-error It has no types.
import FlatList from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList';

/** The first script does without lists, see metro.config.js. They come with the screens that have one. */
Object.assign(Animated, { FlatList });
