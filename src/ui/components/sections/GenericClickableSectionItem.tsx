import { PressableOpacity, type PressableOpacityProps } from '../PressableOpacity';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type GenericClickableSectionItemProps = Omit<PressableOpacityProps, 'style'> & SectionItemProps;

/** A row with any content that can be pressed as a whole. */
export function GenericClickableSectionItem(props: GenericClickableSectionItemProps) {
  const { topContainer } = useSectionItem(props);
  return <PressableOpacity {...props} style={[topContainer, props.disabled && { opacity: 0.5 }]} />;
}
