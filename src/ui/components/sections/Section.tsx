import {
  Children,
  type ComponentProps,
  Fragment,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  type Ref,
  cloneElement,
  isValidElement,
} from 'react';
import { View } from 'react-native';
import { SectionSeparator } from './SectionSeparator';
import type { RowRadius, SectionItemProps } from './useSectionItem';

type SectionProps = ComponentProps<typeof View> & Pick<SectionItemProps, 'type'> & { ref?: Ref<View> };

/** Rows on top of each other, drawn as one card: the outer corners are round, and lines stand between the rows. */
export function Section({ children, type = 'block', ...props }: SectionProps) {
  const rows = toRows(children);
  return (
    <View {...props}>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {cloneElement(row, {
            radius: toRadius(index === 0, index === rows.length - 1),
            radiusSize: 'regular',
            type,
            // What the screen gives a row goes before what its place would give it.
            ...row.props,
          })}
          {index < rows.length - 1 ? <SectionSeparator /> : null}
        </Fragment>
      ))}
    </View>
  );
}

/** The rows among the children, also those within lists and fragments. */
function toRows(children: ReactNode, parentKey = ''): ReactElement<SectionItemProps>[] {
  return Children.toArray(children).flatMap((child): ReactElement<SectionItemProps>[] => {
    if (!isValidElement<PropsWithChildren<SectionItemProps>>(child)) return [];
    const key = parentKey + child.key;
    return child.type === Fragment ? toRows(child.props.children, key) : [cloneElement(child, { key })];
  });
}

function toRadius(isFirst: boolean, isLast: boolean): RowRadius | undefined {
  if (isFirst) return isLast ? 'top-bottom' : 'top';
  return isLast ? 'bottom' : undefined;
}
