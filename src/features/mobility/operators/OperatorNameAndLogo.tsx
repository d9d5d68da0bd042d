import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { BrandingImage } from './BrandingImage';

interface Props {
  operatorName: string;
  logoUrl?: string;
  style?: StyleProp<ViewStyle>;
}

export function OperatorNameAndLogo({ operatorName, logoUrl, style }: Props) {
  const styles = useStyles();
  return (
    <View style={style}>
      <BrandingImage logoUrl={logoUrl} logoSize={20} style={styles.logo} />
      <ThemeText typography="body__primary--bold">{operatorName}</ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ logo: { marginRight: spacing.small } }));
