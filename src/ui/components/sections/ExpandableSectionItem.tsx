/*
 * Draws a pressable row that shows or hides content under it. `useExpanded` holds the open state:
 * a press flips it at once and reports the new value through `onPress`, and a later change of the
 * `expanded` prop overrules it. Both ways ask for an animation just before they set the state.
 * Arrow, optional word, spoken hint and content are drawn from that single state.
 */
import { type ReactNode, useState } from 'react';
import { type AccessibilityProps, View } from 'react-native';
import type { LabelType } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { StyleSheet, type TextType } from '@/ui/theme';
import { NavigationIcon } from '@/ui/theme/NavigationIcon';
import { LabelInfo } from '../LabelInfo';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { animateNextChange } from './animateNextChange';
import { SectionTexts } from './SectionTexts';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type ExpandableSectionItemProps = SectionItemProps & {
  text: string;
  textType?: TextType;
  prefixNode?: ReactNode;
  suffixNode?: ReactNode;
  label?: LabelType;
  /** A word beside the arrow says what a press does. */
  showIconText?: boolean;
  /** Given at all, the screen decides, and answers each press in `onPress`. */
  expanded?: boolean;
  /**
   * Read on the first render alone, and only when `expanded` is not given.
   */
  initiallyExpanded?: boolean;
  onPress?: (isExpanded: boolean) => void;
  /**
   * Mounted only while the row is open, so state kept inside it is lost on closing.
   */
  expandContent?: ReactNode;
  /**
   * Spread after the row's own values, so it can replace the role, the hint or the expanded state.
   */
  accessibility?: AccessibilityProps;
};

const { a11yHint, iconText } = SectionTexts.expandableSectionItem;

/** A row that opens and closes what stands under it. */
export function ExpandableSectionItem({
  text,
  textType,
  prefixNode,
  suffixNode,
  label,
  showIconText = false,
  onPress,
  expandContent,
  accessibility,
  testID,
  ...props
}: ExpandableSectionItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  const [isExpanded, setIsExpanded] = useExpanded(props);

  const press = () => {
    animateNextChange();
    setIsExpanded(!isExpanded);
    // `isExpanded` still holds the old value here, so a closed row reports true.
    onPress?.(!isExpanded);
  };

  return (
    <View style={topContainer}>
      <PressableOpacity
        onPress={press}
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        accessibilityHint={t(isExpanded ? a11yHint.contract : a11yHint.expand)}
        testID={testID}
        hitSlop={12}
        style={spaceBetween}
        {...accessibility}
      >
        {prefixNode}
        <ThemeText typography={textType} style={contentContainer}>
          {text}
        </ThemeText>
        {suffixNode}
        {label ? <LabelInfo label={label} /> : null}
        <View style={styles.expandIcon}>
          {showIconText ? (
            <ThemeText typography="body__secondary" style={styles.iconText}>
              {t(isExpanded ? iconText.contract : iconText.expand)}
            </ThemeText>
          ) : null}
          <NavigationIcon mode={isExpanded ? 'expand-less' : 'expand-more'} />
        </View>
      </PressableOpacity>
      {isExpanded && expandContent !== undefined ? <View style={styles.content}>{expandContent}</View> : null}
    </View>
  );
}

/** Changes with each press, and follows the screen whenever that changes its mind. */
function useExpanded(props: Pick<ExpandableSectionItemProps, 'expanded' | 'initiallyExpanded'>) {
  // The presence of the key decides, not its value: `expanded={undefined}` counts as a closed row
  // ruled by the screen.
  const isControlled = 'expanded' in props;
  const wanted = !!props.expanded;
  const [lastWanted, setLastWanted] = useState(wanted);
  const [isExpanded, setIsExpanded] = useState(isControlled ? wanted : !!props.initiallyExpanded);

  // Compared with the screen's previous wish, not with the row's own state, so a press is not
  // undone by the next render. After a press on a closed row `isExpanded` is true; when the screen
  // answers with true, only `lastWanted` is updated and nothing animates twice. Without
  // `setLastWanted` the condition would stay true and the rendering would repeat without end.
  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    if (isControlled && wanted !== isExpanded) {
      // Here, since the change that it animates is the one being drawn.
      animateNextChange();
      setIsExpanded(wanted);
    }
  }
  return [isExpanded, setIsExpanded] as const;
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  expandIcon: { flexDirection: 'row', alignItems: 'center', marginLeft: spacing.small },
  iconText: { marginRight: spacing.xSmall },
  content: { marginTop: spacing.medium },
}));
