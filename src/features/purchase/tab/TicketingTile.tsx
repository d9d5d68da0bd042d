import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ColorPair, StyleSheet } from '@/ui/theme';
import { TicketingTileIllustration } from './TicketingTileIllustration';

interface TicketingTileProps {
  title?: string;
  description?: string;
  illustrationName?: string;
  transportColor: ColorPair;
  onPress: () => void;
  testID: string;
}

/** A tile that leads to buying. Two stand side by side; one that is alone in its row fills it. */
export function TicketingTile({
  title,
  description,
  illustrationName,
  transportColor: { primary, secondary },
  onPress,
  testID,
}: TicketingTileProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <PressableOpacity
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: [title, description].filter(Boolean).join('. '),
        hint: t(TicketingTexts.availableFareProducts.navigateToBuy),
      })}
      onPress={onPress}
      style={[styles.tile, { borderBottomColor: primary.background }]}
    >
      <View style={styles.content} testID={testID}>
        <View>
          <ThemeText typography="body__secondary--bold" testID={`${testID}Title`}>
            {title}
          </ThemeText>
          <ThemeText typography="body__tertiary" color="secondary">
            {description}
          </ThemeText>
        </View>
        <TicketingTileIllustration
          illustrationName={illustrationName}
          size="large"
          color={secondary.background}
        />
      </View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => {
  const lineWidth = 2 * border.width.medium;
  return {
    tile: {
      flexGrow: 1,
      flexBasis: '45%',
      padding: spacing.xLarge,
      paddingBottom: spacing.xLarge - lineWidth,
      borderRadius: border.radius.small,
      borderBottomWidth: lineWidth,
      backgroundColor: color.background.neutral[0].background,
    },
    content: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.medium },
  };
});
