/*
 * Shows things that open over a screen: a snackbar, a bottom sheet, an alert and a busy overlay.
 * The first two are components of their own, since they call hooks, and samples only creates their
 * elements. The snackbar and the busy overlay are placed inside a SmallScreen, while the sheet is
 * handed to the bottom sheet context and the alert is called straight from the press.
 */
import { View } from 'react-native';
import { ActivityIndicatorOverlay } from '@/ui/components/ActivityIndicatorOverlay';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { Snackbar, type SnackbarProps, useSnackbar } from '@/ui/components/Snackbar';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { SampleGroup } from './SampleGroup';
import { SmallScreen } from './SmallScreen';

/**
 * Each key becomes the text of a button, so a new entry here adds a button by itself.
 */
const snackbars: Record<string, SnackbarProps> = {
  'Short text': { textContent: { description: 'The favourite is saved.' } },
  'All it can show': {
    position: 'bottom',
    textContent: { title: 'No favourite yet', description: 'Choose a line to see its departures here.' },
    actionButton: { text: 'Choose' },
    isDismissable: true,
  },
};

function SnackbarSample() {
  // The hook links the buttons to the bar: a press passes its props to showSnackbar, and the
  // snackbarProps from the same call are spread on the one Snackbar. A second useSnackbar call
  // would not do for either half.
  const { snackbarProps, showSnackbar } = useSnackbar();
  return (
    <SmallScreen height={340}>
      <View style={styles.buttons}>
        {Object.entries(snackbars).map(([name, props]) => (
          <Button key={name} type="small" text={name} onPress={() => showSnackbar(props)} />
        ))}
      </View>
      <Snackbar {...snackbarProps} />
    </SmallScreen>
  );
}

function BottomSheetSample() {
  const { open } = useBottomSheetContext();
  // Passed to open as a function and not as an element, so the sheet is built when that function
  // is called.
  const drawSheet = () => (
    <BottomSheetContainer title="Filter">
      <ThemeText style={styles.sheet}>Only departures from this stop.</ThemeText>
    </BottomSheetContainer>
  );
  return <Button type="small" text="Open the sheet" onPress={() => open(drawSheet)} />;
}

const askBeforeDeleting = () =>
  destructiveAlert({
    alertTitleString: 'Delete the favourite?',
    alertMessageString: 'It cannot be brought back.',
    cancelAlertString: 'Cancel',
    confirmAlertString: 'Delete',
    // Does nothing, so confirming deletes nothing.
    destructiveArrowFunction: () => undefined,
  });

export const overlaySamples: SampleGroup = {
  title: 'What lies over a screen',
  samples: ({ color }) => ({
    Snackbar: <SnackbarSample />,
    'Bottom sheet': <BottomSheetSample />,
    destructiveAlert: (
      <Button
        type="small"
        text="Delete"
        interactiveColor={color.interactive.destructive}
        onPress={askBeforeDeleting}
      />
    ),
    ActivityIndicatorOverlay: (
      <SmallScreen height={120}>
        <ActivityIndicatorOverlay />
      </SmallScreen>
    ),
  }),
};

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  sheet: { paddingHorizontal: 12, paddingBottom: 48 },
});
