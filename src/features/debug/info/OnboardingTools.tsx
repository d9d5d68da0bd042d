import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { ButtonSectionItem } from '@/ui/components/sections/ButtonSectionItem';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { Section } from '@/ui/components/sections/Section';

export function OnboardingTools() {
  const { onboardingSections, restartAllOnboardingSections, restartOnboardingSection } =
    useOnboardingContext();
  return (
    <Section>
      <ButtonSectionItem
        label="Restart all onboarding sections"
        accessibilityRole="button"
        onPress={restartAllOnboardingSections}
      />
      <ExpandableSectionItem
        text="Individual onboarding restarts"
        showIconText
        expandContent={onboardingSections.map(({ onboardingSectionId: id }) => (
          <ButtonSectionItem
            key={id}
            label={`Restart ${id} onboarding`}
            accessibilityRole="button"
            onPress={() => restartOnboardingSection(id)}
          />
        ))}
      />
    </Section>
  );
}
