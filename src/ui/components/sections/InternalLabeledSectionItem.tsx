/*
 * Draws a row with an optional icon, a label with optional subtext, and a control passed in as
 * children. The shared section styles come first and `wrapperStyle` last, so a caller can override
 * them. `accessibleLabel` decides for the whole label block at once whether a screen reader can
 * stop there.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type InternalLabeledSectionItemProps = SectionItemProps & {
  label: string;
  /**
   * An empty string is treated like none: no line and no margin.
   */
  subtext?: string;
  leftIcon?: Drawing;
  /** The control at the row's end. */
  children: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The label is read on its own. Otherwise the control speaks for the row. */
  accessibleLabel?: boolean;
};

/** A label, followed by a control. */
export function InternalLabeledSectionItem({
  label,
  subtext,
  leftIcon,
  children,
  wrapperStyle,
  accessibleLabel = false,
  ...props
}: InternalLabeledSectionItemProps) {
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  const { spacing } = useThemeContext().theme;
  // `accessible` is set on the texts as well as on the view around them, since a React Native text
  // can be a stop for the screen reader by default.
  return (
    <View style={[spaceBetween, topContainer, wrapperStyle]}>
      {leftIcon ? <ThemeIcon svg={leftIcon} style={{ marginRight: spacing.small }} /> : null}
      <View style={contentContainer} accessible={accessibleLabel}>
        <ThemeText accessible={accessibleLabel}>{label}</ThemeText>
        {subtext ? (
          <ThemeText
            typography="body__secondary"
            color="secondary"
            accessible={accessibleLabel}
            style={{ marginTop: spacing.small }}
          >
            {subtext}
          </ThemeText>
        ) : null}
      </View>
      {children}
    </View>
  );
}
