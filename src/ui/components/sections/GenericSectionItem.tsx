/*
 * Draws a row around any children and gives each one that has something to show a wrapper of its
 * own with the `spaceBetween` style. Children that `isEmpty` finds blank are left out, so they add
 * no empty wrapper.
 */
import { Children, type ReactNode } from 'react';
import { type AccessibilityProps, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type GenericSectionItemProps = SectionItemProps & {
  children?: ReactNode;
  accessibility?: AccessibilityProps & Pick<ViewProps, 'testID'>;
  style?: StyleProp<ViewStyle>;
};

/** A row with any content. */
export function GenericSectionItem({ children, accessibility, style, ...props }: GenericSectionItemProps) {
  const { topContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  return (
    <View style={[topContainer, style]} {...accessibility}>
      {Children.map(children, (child) => (isEmpty(child) ? null : <View style={spaceBetween}>{child}</View>))}
    </View>
  );
}

/**
 * Conditional children such as `flag && <Row />` can leave false or null behind. The number 0 does
 * not count as empty.
 */
const isEmpty = (child: ReactNode) =>
  child === null || child === undefined || typeof child === 'boolean' || child === '';
