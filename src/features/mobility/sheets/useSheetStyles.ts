import { StyleSheet } from '@/ui/theme';

/** What the cards of vehicles and stations have in common. */
export const useSheetStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  /** The name of a place, and how far it is. */
  place: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.small },
  placeName: { flexShrink: 1 },
  /** Facts, with a picture beside them. */
  facts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
}));
