import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { PressableOpacityOrView } from '@/ui/components/PressableOpacityOrView';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { Edit } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

type ChoiceSectionItemProps = SectionItemProps & {
  /** Without it there is nothing else to choose. */
  onPress?: () => void;
  /** Something else has to be chosen first. */
  disabled?: boolean;
  label: string;
  hint: string;
  ref?: Ref<View>;
  children: ReactNode;
};

/** A row that shows what is chosen. A press leads to the other choices. */
export function ChoiceSectionItem({
  onPress,
  disabled = false,
  label,
  hint,
  ref,
  testID,
  children,
  ...props
}: ChoiceSectionItemProps) {
  const { topContainer } = useSectionItem(props);
  const styles = useStyles();
  return (
    <PressableOpacityOrView
      {...accessibilityProps({
        isGrouped: true,
        label: label + screenReaderPause,
        ...(onPress && { role: 'button', hint: disabled ? undefined : hint, state: { disabled } }),
      })}
      onClick={onPress}
      disabled={disabled}
      focusRef={ref}
      style={[topContainer, styles.row]}
      testID={testID}
    >
      <View style={styles.content}>{children}</View>
      {onPress ? <ThemeIcon svg={Edit} color={disabled ? 'disabled' : 'primary'} /> : null}
    </PressableOpacityOrView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  content: { flex: 1, gap: spacing.small },
}));
