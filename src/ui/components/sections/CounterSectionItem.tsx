/*
 * Draws a section row with a text and, at its end, a count between a minus and a plus button. The
 * count lives with the caller: a press calls `removeCount` or `addCount`, and the new number comes
 * back through `count`. From that one number follow the badge's colour, the spoken texts and
 * whether the minus button can be pressed. Sizes that must hold text grow with the font scale.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { type InteractiveColor, StyleSheet, useThemeContext } from '@/ui/theme';
import { Add, Subtract } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { SectionTexts } from './SectionTexts';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type CounterSectionItemProps = SectionItemProps & {
  text: string;
  subtext?: string;
  hideSubtext?: boolean;
  count: number;
  /**
   * No upper limit is kept here, so a caller with a maximum has to hold it in its own handler.
   */
  addCount: () => void;
  removeCount: () => void;
  /** Of the count's circle while there is something to count. */
  color?: InteractiveColor;
};

const { decreaseButton, increaseButton } = SectionTexts.counterInput;

/** With less room the text has a line of its own, above the buttons. */
const NARROWEST_TEXT = 80;

/** A row that counts, up and down. */
export function CounterSectionItem({
  text,
  subtext,
  hideSubtext,
  count,
  addCount,
  removeCount,
  color,
  testID,
  ...props
}: CounterSectionItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { spacing } = useThemeContext().theme;
  const { topContainer, contentContainer } = useSectionItem(props);
  // At a scale of 1.5 the text needs 80 * 1.5 = 120 to share a line with the buttons. The badge's
  // width and margin grow by the same factor.
  const fontScale = useFontScale();
  // A hidden and a missing subtext both end as undefined, so the drawn and the spoken text agree.
  const shownSubtext = hideSubtext ? undefined : subtext;
  // Zero is the floor: the minus button is disabled and loses its hint, while at 1 it still works.
  const isEmpty = count === 0;
  // At 0 the badge has no colour of its own; at 2 it takes the active shade of `color`, if one was
  // given.
  const badgeColor = count > 0 ? color?.active : undefined;
  const touchArea = insets.all(spacing.medium);
  return (
    <View style={[topContainer, styles.row]} testID={testID}>
      <View
        style={[contentContainer, styles.texts, { minWidth: NARROWEST_TEXT * fontScale }]}
        {...accessibilityProps({ isGrouped: true, label: `${count} ${text}, ${shownSubtext ?? ''}` })}
      >
        <ThemeText>{text}</ThemeText>
        {shownSubtext ? (
          <ThemeText typography="body__secondary" color="secondary" style={styles.subtext}>
            {shownSubtext}
          </ThemeText>
        ) : null}
      </View>
      <View style={styles.controls}>
        <PressableOpacity
          onPress={removeCount}
          disabled={isEmpty}
          hitSlop={touchArea}
          style={styles.decrease}
          testID={`${testID}_rem`}
          {...accessibilityProps({
            role: 'button',
            label: t(decreaseButton.a11yLabel(text)),
            hint: isEmpty ? '' : t(decreaseButton.a11yHint(text, count)),
            state: { disabled: isEmpty },
          })}
        >
          <ThemeIcon svg={Subtract} color={isEmpty ? 'disabled' : 'primary'} />
        </PressableOpacity>
        <View style={[styles.badge, { backgroundColor: badgeColor?.background }]}>
          <ThemeText
            typography="body__primary--bold"
            color={badgeColor}
            style={{
              minWidth: spacing.large * fontScale,
              margin: spacing.small * fontScale,
              textAlign: 'center',
            }}
            testID={`${testID}_count`}
            {...accessibilityProps({ isHidden: true })}
          >
            {count}
          </ThemeText>
        </View>
        <PressableOpacity
          onPress={addCount}
          hitSlop={touchArea}
          style={styles.increase}
          testID={`${testID}_add`}
          {...accessibilityProps({
            role: 'button',
            label: t(increaseButton.a11yLabel(text)),
            hint: t(increaseButton.a11yHint(text, count)),
          })}
        >
          <ThemeIcon svg={Add} />
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * `flexWrap` and the minimum width of the texts together move the buttons to a second line, where
 * `marginLeft: 'auto'` still keeps them at the end. `aspectRatio: 1` keeps the badge square, so
 * that its radius makes a circle.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.medium },
  texts: { alignItems: 'flex-start' },
  controls: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  subtext: { marginTop: spacing.small },
  decrease: { marginRight: spacing.xLarge },
  badge: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.circle,
  },
  increase: { marginLeft: spacing.xLarge },
}));
