import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { useThemeContext } from '@/ui/theme';

/** A part of the developers' page, which is drawn once it is opened. */
export function Inspector({ title, children }: PropsWithChildren<{ title: string }>) {
  const { spacing } = useThemeContext().theme;
  return (
    <Section>
      <ExpandableSectionItem
        text={title}
        showIconText
        expandContent={<View style={{ gap: spacing.small }}>{children}</View>}
      />
    </Section>
  );
}
