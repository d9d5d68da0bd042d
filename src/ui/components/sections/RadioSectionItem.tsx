import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getSelectedText } from '../getRadioA11y';
import { PressableOpacity } from '../PressableOpacity';
import { PressableOpacityOrView } from '../PressableOpacityOrView';
import { RadioIcon } from '../RadioIcon';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

export interface RadioRightAction {
  icon: Drawing;
  /** Tells the screen reader what the icon shows. */
  accessibilityLabel?: string;
  onPress: () => void;
  isLoading?: boolean;
}

type RadioSectionItemProps = Omit<SectionItemProps, 'active'> & {
  text: string;
  subtext?: string;
  hideSubtext?: boolean;
  selected: boolean;
  onPress: (newSelected: boolean) => void;
  leftIcon?: Drawing;
  /** Spoken in place of the texts. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  rightAction?: RadioRightAction;
};

/** One choice among several, as a row of a section. */
export function RadioSectionItem({
  text,
  subtext,
  hideSubtext = false,
  selected,
  onPress,
  leftIcon,
  accessibilityLabel,
  accessibilityHint,
  rightAction,
  testID,
  ...props
}: RadioSectionItemProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { topContainer, contentContainer } = useSectionItem({ ...props, active: selected });
  const styles = useStyles();
  // The room around the content belongs to the choice, so that the whole row can be touched.
  const { padding, paddingVertical, paddingHorizontal, outlineOffset, ...card } = topContainer;
  const color = theme.color.interactive[2];
  const visibleSubtext = hideSubtext ? undefined : subtext;
  const label = accessibilityLabel ?? `${text}, ${visibleSubtext ?? ''}`;

  return (
    <View style={[card, styles.row]}>
      <PressableOpacity
        {...accessibilityProps({
          isGrouped: true,
          role: 'button',
          label: label + screenReaderPause + t(getSelectedText(selected)),
          hint: accessibilityHint,
        })}
        // For the browser, where a name alone doesn't tell a state.
        {...{ 'aria-pressed': selected }}
        onPress={() => onPress(!selected)}
        style={[styles.choice, { padding, paddingVertical, paddingHorizontal, outlineOffset }]}
        testID={testID}
      >
        <View style={styles.mark}>
          <RadioIcon checked={selected} color={color.outline.background} />
        </View>
        {leftIcon ? <ThemeIcon svg={leftIcon} style={styles.leftIcon} /> : null}
        <View style={styles.texts}>
          <ThemeText color={color[selected ? 'active' : 'default']} style={contentContainer}>
            {text}
          </ThemeText>
          {visibleSubtext ? (
            <ThemeText typography="body__secondary" color="secondary" style={styles.subtext}>
              {visibleSubtext}
            </ThemeText>
          ) : null}
        </View>
      </PressableOpacity>
      {rightAction ? (
        <PressableOpacityOrView
          {...accessibilityProps({
            isGrouped: true,
            role: 'button',
            label: rightAction.accessibilityLabel,
            state: { busy: rightAction.isLoading },
          })}
          onClick={rightAction.isLoading ? undefined : rightAction.onPress}
          style={styles.rightAction}
        >
          {rightAction.isLoading ? (
            <ActivityIndicator {...screenReaderHidden} color={theme.color.foreground.dynamic.primary} />
          ) : (
            <ThemeIcon svg={rightAction.icon} />
          )}
        </PressableOpacityOrView>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  mark: { marginRight: spacing.medium },
  leftIcon: { marginRight: spacing.small },
  texts: { flex: 1 },
  subtext: { marginTop: spacing.small },
  rightAction: { padding: spacing.medium },
}));
