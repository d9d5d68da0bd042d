/*
 * Draws a title row with an optional subtitle below it, in one of two sizes chosen by `mode`.
 */
import { View } from 'react-native';
import { useThemeContext } from '@/ui/theme';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type HeaderSectionItemProps = SectionItemProps & {
  text: string;
  subtitle?: string;
  mode?: 'heading' | 'subheading';
};

export function HeaderSectionItem({ text, subtitle, mode = 'heading', ...props }: HeaderSectionItemProps) {
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spacing } = useThemeContext().theme;
  // A subheading takes both texts a step down: its title has the style that a heading uses for the
  // subtitle, and its subtitle goes on to `body__tertiary`.
  const isHeading = mode === 'heading';
  return (
    <View style={topContainer}>
      <ThemeText typography={isHeading ? 'body__primary--bold' : 'body__secondary'} style={contentContainer}>
        {text}
      </ThemeText>
      {subtitle ? (
        <ThemeText
          typography={isHeading ? 'body__secondary' : 'body__tertiary'}
          color="secondary"
          style={[contentContainer, { marginTop: spacing.small }]}
        >
          {subtitle}
        </ThemeText>
      ) : null}
    </View>
  );
}
