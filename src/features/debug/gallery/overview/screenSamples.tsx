/*
 * Shows components that normally take a whole screen, next to smaller ones for empty and waiting
 * states. The large ones are put in a SmallScreen, with a height of 200 for Loading, 760 for the
 * error view and none given for the rest. The empty state, the spinner and the processing message
 * stand without it. A list of stops is the content of the full-screen view.
 */
import { Button } from '@/ui/components/Button';
import { EmptyState } from '@/ui/components/EmptyState';
import { FullScreenErrorView } from '@/ui/components/FullScreenErrorView';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { Loading } from '@/ui/components/Loading';
import { Processing } from '@/ui/components/Processing';
import { Root_ConfirmationScreen } from '@/ui/components/Root_ConfirmationScreen';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { Spinner } from '@/ui/components/Spinner';
import { ThemedNoFavouriteDepartureImage } from '@/ui/theme/themedIllustrations';
import type { SampleGroup } from './SampleGroup';
import { SmallScreen } from './SmallScreen';

const noop = () => undefined;
/**
 * Each name is also the React key of its row, so no name may occur twice.
 */
const stops = [
  'Torget',
  'Rådhuset',
  'Kulturhuset',
  'Fiskebrygga',
  'Verftet',
  'Vesterbakken',
  'Lyngheim',
  'Nordbyen',
  'Tindetoppen',
];

/**
 * One element made while the module loads and reused by each call of samples, which works since it
 * depends on no hook or theme colour passed in. It has to stand below noop and stops, because both
 * are read at once.
 */
const stopList = (
  <Section style={{ margin: 12 }}>
    {stops.map((stop) => (
      <LinkSectionItem key={stop} text={stop} onPress={noop} />
    ))}
  </Section>
);

export const screenSamples: SampleGroup = {
  title: 'Screens',
  // The view hands focusRef to parallaxContent, and the heading has to take it as its ref, or the
  // view has nothing to focus. The confirmation screen gets a route written by hand, not one from
  // a navigator.
  samples: () => ({
    'FullScreenView, with a title that scrolls away': (
      <SmallScreen>
        <FullScreenView
          headerProps={{ title: 'Stops', leftButton: { type: 'back', withIcon: true, onPress: noop } }}
          parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text="Stops" />}
          footer={<Button expanded text="Show the map" onPress={noop} />}
        >
          {stopList}
        </FullScreenView>
      </SmallScreen>
    ),
    EmptyState: (
      <EmptyState
        title="No favourites yet"
        details="Choose the lines that you take most, and see here when they leave."
        illustrationComponent={<ThemedNoFavouriteDepartureImage />}
        buttonProps={{ text: 'Add a favourite', onPress: noop }}
      />
    ),
    Spinner: <Spinner size="large" />,
    Loading: (
      <SmallScreen height={200}>
        <Loading text="Fetching your tickets" />
      </SmallScreen>
    ),
    Processing: <Processing message="We are waiting for your bank." />,
    Root_ConfirmationScreen: (
      <SmallScreen>
        <Root_ConfirmationScreen
          route={{
            key: '',
            name: 'Root_ConfirmationScreen',
            params: {
              message: 'The travel card is yours',
              nextScreen: { screen: 'Root_TabNavigatorStack' },
            },
          }}
        />
      </SmallScreen>
    ),
    FullScreenErrorView: (
      <SmallScreen height={760}>
        <FullScreenErrorView onRestartApp={noop} errorCode="1" />
      </SmallScreen>
    ),
  }),
};
