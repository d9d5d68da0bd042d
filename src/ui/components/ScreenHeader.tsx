import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { type ContrastColor, StyleSheet, useThemeContext } from '@/ui/theme';
import { HeaderButton, type HeaderButtonProps } from './HeaderButton';
import { HeaderSlotsContext } from './HeaderSlotsContext';
import { ThemeText } from './ThemeText';
import { useHeaderLayouts } from './useHeaderLayouts';

export interface ScreenHeaderProps {
  title?: string;
  /** Spoken in place of the title. */
  titleA11yLabel?: string;
  color?: ContrastColor;
  leftButton?: HeaderButtonProps;
  rightButton?: HeaderButtonProps;
  /** The place whose published messages stand under the title. */
  globalMessageContext?: GlobalMessageContextEnum;
  /** The screen reader begins with the title. */
  setFocusOnLoad?: boolean;
  /** Of the title, from 0 to 1. */
  textOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

const NO_BREAK_SPACE = '\u00a0';

export function ScreenHeader({
  title,
  titleA11yLabel,
  color: givenColor,
  leftButton,
  rightButton,
  globalMessageContext,
  setFocusOnLoad = true,
  textOpacity = 1,
  style,
}: ScreenHeaderProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { GlobalMessages } = use(HeaderSlotsContext);
  const focusRef = useFocusOnLoad(setFocusOnLoad);
  const { measure, doButtonsFit } = useHeaderLayouts();
  const color = givenColor ?? theme.color.background.accent[0];
  const hasTitle = !!title && textOpacity > 0;

  return (
    <View style={[styles.band, style, { backgroundColor: color.background }]}>
      <View {...measure('container')} style={styles.firstLines}>
        <View
          {...accessibilityProps(
            hasTitle ? { isGrouped: true, role: 'header', label: titleA11yLabel } : { isHidden: true },
          )}
          ref={focusRef}
          style={styles.title}
        >
          <View {...measure('title')} style={{ opacity: textOpacity }}>
            <ThemeText typography="body__primary--bold" color={color} style={styles.titleText}>
              {hasTitle ? title : NO_BREAK_SPACE}
            </ThemeText>
          </View>
        </View>
        <View pointerEvents="box-none" style={[styles.buttons, doButtonsFit && styles.besideTitle]}>
          <View {...measure('leftButton')}>
            {leftButton ? <HeaderButton color={color} {...leftButton} testID="lhb" /> : null}
          </View>
          <View {...measure('rightButton')}>
            {rightButton ? <HeaderButton color={color} {...rightButton} testID="rhb" /> : null}
          </View>
        </View>
      </View>
      {GlobalMessages && globalMessageContext ? (
        <GlobalMessages
          globalMessageContext={globalMessageContext}
          textColor={color}
          style={styles.messages}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  band: { paddingTop: spacing.medium, paddingHorizontal: spacing.medium },
  firstLines: { marginBottom: spacing.medium },
  title: { alignItems: 'center' },
  titleText: { textAlign: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  besideTitle: StyleSheet.absoluteFill,
  messages: { marginBottom: spacing.medium },
}));
