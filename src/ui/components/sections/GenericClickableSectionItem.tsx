import { View } from 'react-native';
import { PressableOpacity, type PressableOpacityProps } from '../PressableOpacity';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type GenericClickableSectionItemProps = Omit<PressableOpacityProps, 'style'> & SectionItemProps;

/** A row with any content that can be pressed as a whole. */
export function GenericClickableSectionItem({ children, ...props }: GenericClickableSectionItemProps) {
  const { topContainer } = useSectionItem(props);
  return (
    <PressableOpacity {...props} style={props.disabled && { opacity: 0.5 }}>
      <View style={topContainer}>{children}</View>
    </PressableOpacity>
  );
}
