import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { returnToRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ThemeText } from './ThemeText';

interface ConfirmationScreenProps {
  route: RouteProp<RootRouteParams, 'Root_ConfirmationScreen'>;
}

/** Says that something went well, and moves on by itself. */
export function Root_ConfirmationScreen({ route }: ConfirmationScreenProps) {
  const { message, delayBeforeCompleted = 5000, nextScreen } = route.params;
  const { theme } = useThemeContext();
  const styles = useStyles();

  useEffect(() => {
    const timer = setTimeout(() => returnToRoute(nextScreen.screen, nextScreen.params), delayBeforeCompleted);
    return () => clearTimeout(timer);
  }, [delayBeforeCompleted, nextScreen]);

  return (
    <View style={styles.page}>
      <ThemeText typography="heading--jumbo" color={theme.color.background.accent[0]} style={styles.message}>
        {message}
      </ThemeText>
      <View style={styles.circle}>
        <ThemeIcon svg={Confirm} size="large" color={theme.color.interactive[2].outline} />
      </View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: color.background.accent[0].background,
  },
  message: { textAlign: 'center', paddingHorizontal: spacing.xLarge },
  circle: {
    width: 80,
    height: 80,
    marginTop: spacing.xLarge,
    borderRadius: 40,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: color.interactive[2].outline.background,
  },
}));
