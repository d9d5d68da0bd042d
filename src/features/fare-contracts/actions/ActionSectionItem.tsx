import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

type ActionSectionItemProps = SectionItemProps & { text: string; svg: Drawing; drawSheet: () => ReactNode };

/** A row that opens a sheet, in which the traveller confirms what it says. */
export function ActionSectionItem({ svg, drawSheet, ...props }: ActionSectionItemProps) {
  const { theme } = useThemeContext();
  const { open } = useBottomSheetContext();
  const rowRef = useRef<View>(null);
  const { default: color } = props.interactiveColor ?? theme.color.interactive[2];
  return (
    <LinkSectionItem
      {...props}
      ref={rowRef}
      icon={<ThemeIcon svg={svg} color={color} />}
      onPress={() => open(drawSheet, rowRef)}
    />
  );
}
