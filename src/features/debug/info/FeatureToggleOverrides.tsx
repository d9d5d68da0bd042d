/*
 * Lists the feature toggles that can be overridden, each with a three-way choice. Names and values
 * come from the toggle context and a press goes back there through setOverride; no copy is held
 * here, so the selected segment follows the context.
 */
import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { Inspector } from './Inspector';

export function FeatureToggleOverrides() {
  const { overrides, setOverride } = useFeatureTogglesContext().debug;
  return (
    <Inspector title="Feature toggle overrides">
      {overrides.map(({ name, value }) => (
        <GenericSectionItem key={name}>
          <DebugOverride
            description={`Override for '${name}'`}
            overrideVal={value}
            setOverride={(newValue) => setOverride(name, newValue)}
          />
        </GenericSectionItem>
      ))}
    </Inspector>
  );
}

interface DebugOverrideProps {
  description: string;
  /** No value follows remote config. */
  overrideVal: boolean | undefined;
  /**
   * Undefined is a real argument here: it takes the override away, while false forces the toggle
   * off.
   */
  setOverride: (value: boolean | undefined) => void;
}

/**
 * The order fixes both the segments and the active index. A value of undefined is found at index
 * 1, and the strict comparison keeps it apart from false at index 0.
 */
const choices = [
  { text: 'False', value: false },
  { text: 'Undefined', value: undefined },
  { text: 'True', value: true },
];

function DebugOverride({ description, overrideVal, setOverride }: DebugOverrideProps) {
  const { color, spacing } = useThemeContext().theme;
  return (
    <View style={{ flex: 1, gap: spacing.small }}>
      <ThemeText>{description}</ThemeText>
      <RadioSegments
        color={color.interactive[2]}
        activeIndex={choices.findIndex(({ value }) => value === overrideVal)}
        options={choices.map(({ text, value }) => ({
          text,
          accessibilityLabel: `${description}: ${text}`,
          onPress: () => setOverride(value),
        }))}
      />
    </View>
  );
}
