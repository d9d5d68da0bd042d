import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

export function TabBar({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const styles = useStyles();
  const { background } = useThemeContext().theme.color;

  const open = (name: string, key: string, isSelected: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isSelected && !defaultPrevented) navigation.navigate(name);
  };

  return (
    <View style={styles.row}>
      {state.routes.map(({ key, name }, index) => {
        const { tabBarLabel, title, tabBarAccessibilityLabel, tabBarButtonTestID } =
          descriptors[key]!.options;
        const isSelected = state.index === index;
        const color = isSelected ? background.neutral[1] : background.accent[0];
        return (
          <PressableOpacity
            key={key}
            onPress={() => open(name, key, isSelected)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            style={[styles.button, { backgroundColor: color.background }]}
            testID={tabBarButtonTestID}
            {...accessibilityProps({
              role: 'button',
              label: tabBarAccessibilityLabel,
              state: { selected: isSelected },
            })}
          >
            <ThemeText typography={isSelected ? 'body__primary--bold' : 'body__primary'} color={color}>
              {typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name)}
            </ThemeText>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing, border }) => ({
  row: { flexDirection: 'row', marginHorizontal: spacing.medium },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    padding: spacing.small,
    borderTopLeftRadius: border.radius.regular,
    borderTopRightRadius: border.radius.regular,
  },
}));
