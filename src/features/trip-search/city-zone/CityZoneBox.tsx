/*
 * Draws a coloured box with an icon, a message, a row of link buttons and, if wanted, a close
 * button. It keeps no state: the caller supplies the buttons with their handlers and decides what
 * closing means, so the box stays visible until the caller stops rendering it.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBoxTexts } from '@/core/translations/MessageInfoBoxTexts';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { ActionButton } from './useActionButtons';

interface CityZoneBoxProps {
  icon: Drawing;
  message: string;
  /**
   * Each id serves as React key and as test ID, so it must be unique within the list. An empty
   * list leaves out the whole row.
   */
  actionButtons: ActionButton[];
  /**
   * Without it no close button is drawn.
   */
  onDismiss?: () => void;
}

export function CityZoneBox({ icon, message, actionButtons, onDismiss }: CityZoneBoxProps) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  // Text and icons get the same colour entry whose background fills the box in the styles below;
  // change both together to keep them readable.
  const surface = color.background.neutral[0];
  const styles = useStyles();
  // The box is marked as not grouped, since it holds several controls. The close button is grouped
  // and has a label of its own, because it shows only an icon.
  return (
    <View style={styles.box} {...accessibilityProps({ isGrouped: false })}>
      <ThemeIcon svg={icon} color={surface} />
      <View style={styles.content}>
        <ThemeText color={surface}>{message}</ThemeText>
        {actionButtons.length > 0 ? (
          <View style={styles.buttons}>
            {actionButtons.map(
              ({ id, text, icon: buttonIcon, interactiveColor, accessibilityHint, onPress }) => (
                <Button
                  key={id}
                  {...accessibilityProps({ role: 'link', label: text, hint: accessibilityHint })}
                  type="small"
                  text={text}
                  rightIcon={{ svg: buttonIcon }}
                  interactiveColor={interactiveColor}
                  onPress={onPress}
                  testID={id}
                />
              ),
            )}
          </View>
        ) : null}
      </View>
      {onDismiss ? (
        <PressableOpacity
          {...accessibilityProps({
            isGrouped: true,
            role: 'button',
            label: t(MessageInfoBoxTexts.dismiss.allyLabel),
          })}
          onPress={onDismiss}
          hitSlop={insets.all(spacing.medium)}
          style={styles.close}
          testID="dismissCityZoneMessage"
        >
          <ThemeIcon svg={Close} color={surface} />
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The content takes the width left between the icon and the close button, buttons that don't fit
 * wrap to a new line, and the close button stays at the top.
 */
const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    flexDirection: 'row',
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  content: { flex: 1, gap: spacing.medium },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.small },
  close: { alignSelf: 'flex-start' },
}));
