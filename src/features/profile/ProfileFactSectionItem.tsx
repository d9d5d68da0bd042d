/*
 * Renders a name with a value beneath it in a section, as text that can't be edited. The remaining
 * props go on to `GenericSectionItem`, so it can stand among the inputs of a `Section`, as in
 * `PersonalDetailsForm`.
 */
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';

type ProfileFactSectionItemProps = SectionItemProps & {
  name: string;
  /**
   * When this is undefined or empty, the second text is left out altogether and only the name
   * remains; `spokenValue` is then unused as well.
   */
  value?: string;
  /** Spoken in place of the value. */
  spokenValue?: string;
};

/** Something that the operator knows about the traveller. */
export const ProfileFactSectionItem = ({
  name,
  value,
  spokenValue,
  ...props
}: ProfileFactSectionItemProps) => (
  <GenericSectionItem {...props}>
    <ThemeText>{name}</ThemeText>
    {value ? (
      <ThemeText
        typography="body__secondary"
        color="secondary"
        {...accessibilityProps({ label: spokenValue })}
      >
        {value}
      </ThemeText>
    ) : null}
  </GenericSectionItem>
);
