import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { LabelInfo } from '@/ui/components/LabelInfo';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { ButtonExamples } from './design-system/ButtonExamples';
import { InteractiveColorButtons, SegmentedControls, Swatches } from './design-system/ColorBlocks';
import { IconSection } from './design-system/IconSection';
import { InputSection } from './design-system/InputSection';
import { MessageBoxSection, MessageTextSection } from './design-system/MessageSections';
import { ChoiceRows, GenericRows, LinkRows, LocationRows } from './design-system/RowSections';
import { MessageRowSection, TextTypeSection } from './design-system/TextSections';

/** The components and colours as this phone shows them, in its theme and text size. In English only. */
export function Profile_DesignSystemScreen() {
  const styles = useStyles();
  const fontScale = useFontScale();
  return (
    <FullScreenView
      headerProps={{
        title: 'Design System',
        leftButton: { type: 'back', withIcon: true },
        rightButton: { type: 'chat' },
      }}
    >
      <View style={styles.content}>
        <Section>
          <HeaderSectionItem text={`Current font scale: ${fontScale.toFixed(3)}`} />
          <LinkSectionItem text="Fare contracts" onPress={() => openRoute('Profile_FareContractsScreen')} />
        </Section>
        <IconSection />
        <MessageBoxSection />
        <MessageTextSection />
        <Section>
          <ExpandableSectionItem
            text="LabelInfo"
            textType="heading__title"
            expandContent={
              <View style={styles.labels}>
                <LabelInfo label="new" />
                <LabelInfo label="beta" />
              </View>
            }
          />
        </Section>
        <Section>
          <ExpandableSectionItem
            text="Buttons"
            textType="heading__title"
            expandContent={<ButtonExamples />}
          />
        </Section>
        <GenericRows />
        <ChoiceRows />
        <LocationRows />
        <LinkRows />
        <InputSection />
        <TextTypeSection />
        <MessageRowSection />
        <InteractiveColorButtons />
        <Swatches />
        <SegmentedControls />
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.xLarge, paddingHorizontal: spacing.medium, paddingVertical: spacing.large },
  labels: { flexDirection: 'row', flexWrap: 'wrap' },
}));
