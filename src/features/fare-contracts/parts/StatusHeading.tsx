import { accessibilityProps } from '@/platform/accessibilityProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { useNotInspectedHereText } from './useNotInspectedHereText';

/** How things stand with a ticket. A screen reader also says when this phone doesn't count in inspection. */
export function StatusHeading({ text }: { text: string }) {
  const notInspectedHere = useNotInspectedHereText();
  return (
    <ThemeText
      typography="heading--medium"
      style={{ textAlign: 'center' }}
      {...(notInspectedHere && accessibilityProps({ label: `${text}, ${notInspectedHere}` }))}
    >
      {text}
    </ThemeText>
  );
}
