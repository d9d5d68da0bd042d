import { openRoute } from '@/core/navigation/openRoute';
import { useGalleryContext } from '@/features/debug/gallery/GalleryContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';

/** In English only. */
export function DeveloperMenu() {
  const { setEnabled } = useGalleryContext();
  return (
    <>
      <ContentHeading text="Developer menu" />
      <Section>
        <LinkSectionItem
          text="Design system"
          onPress={() => openRoute('Profile_DesignSystemScreen')}
          testID="designSystemButton"
        />
        <LinkSectionItem text="Component gallery" onPress={() => setEnabled(true)} />
        <LinkSectionItem
          text="Debug"
          onPress={() => openRoute('Profile_DebugInfoScreen')}
          testID="debugButton"
        />
      </Section>
    </>
  );
}
