import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useOperators } from '@/domain/mobility/useOperators';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ScooterHelpTexts as texts } from './ScooterHelpTexts';

type Props = StackScreenProps<RootRouteParams, 'Root_ScooterHelpScreen'>;

/** The way to the operator of a scooter, and answers that may make it unnecessary. */
export function Root_ScooterHelpScreen({ route: { params } }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const operatorName = useOperators().byId(params.operatorId)?.name;
  const transitionOverride = 'slide-from-right';
  return (
    <FullScreenView
      headerProps={{ title: t(texts.title), leftButton: { type: 'close', withIcon: true } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={t(texts.title)} />}
    >
      <View style={styles.content}>
        <ContentHeading text={t(texts.contactAndReport)} />
        <Section>
          {operatorName ? (
            <LinkSectionItem
              text={t(texts.contactOperator(operatorName))}
              onPress={() =>
                openRoute('Root_ContactScooterOperatorScreen', { ...params, transitionOverride })
              }
              testID="contactOperatorButton"
            />
          ) : null}
          <LinkSectionItem
            text={t(texts.reportParking)}
            onPress={() => openRoute('Root_ParkingViolationsSelectScreen', { transitionOverride })}
            testID="reportParkingButton"
          />
        </Section>
        <ContentHeading text={t(texts.faq)} />
        <FrequentQuestions />
      </View>
    </FullScreenView>
  );
}

/** One answer at a time. */
function FrequentQuestions() {
  const { language } = useTranslation();
  const { scooterFaqs } = useFirestoreConfigurationContext();
  const [openId, setOpenId] = useState<string>();
  return (
    <Section>
      {scooterFaqs.map(({ id, title, description }) => (
        <ExpandableSectionItem
          key={id}
          text={getTextForLanguage(title, language) ?? ''}
          textType="body__primary--bold"
          expanded={id === openId}
          onPress={(isExpanded) => setOpenId(isExpanded ? id : undefined)}
          expandContent={<ThemeText isMarkdown>{getTextForLanguage(description, language) ?? ''}</ThemeText>}
        />
      ))}
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.small, marginHorizontal: spacing.medium, marginBottom: spacing.xLarge },
}));
