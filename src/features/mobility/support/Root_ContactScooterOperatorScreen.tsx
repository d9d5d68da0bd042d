import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { SupportType } from '@/domain/mobility/enums';
import { MAX_SUPPORT_COMMENT_LENGTH } from '@/domain/mobility/supportRequest';
import { useOperators } from '@/domain/mobility/useOperators';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ContactFields } from './ContactFields';
import { ContactScooterOperatorTexts as texts } from './ContactScooterOperatorTexts';
import { useScooterContactFormController } from './useScooterContactFormController';

type Props = StackScreenProps<RootRouteParams, 'Root_ContactScooterOperatorScreen'>;

const supportTypes = [
  SupportType.UNABLE_TO_OPEN,
  SupportType.UNABLE_TO_CLOSE,
  SupportType.REFUND,
  SupportType.ACCIDENT_OR_BROKEN,
  SupportType.OTHER,
];

/** A form to the operator of a scooter. */
export function Root_ContactScooterOperatorScreen({ navigation, route: { params } }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const operatorName = useOperators().byId(params.operatorId)?.name ?? '';
  const form = useScooterContactFormController(
    params.operatorId,
    'vehicleId' in params ? params.vehicleId : undefined,
    'bookingId' in params ? params.bookingId : undefined,
    () => {
      if (!navigation.isFocused()) return;
      const transitionOverride = 'slide-from-right';
      openRoute('Root_ContactScooterOperatorConfirmationScreen', { operatorName, transitionOverride });
    },
  );
  const { requestBody, changeForm, showError, supportRequestStatus } = form;
  const { supportType, comment } = requestBody;

  return (
    <View style={styles.page}>
      <FullScreenHeader
        title={t(texts.title(operatorName))}
        leftButton={{ type: 'back', withIcon: true }}
        setFocusOnLoad={false}
      />
      <KeyboardRoom style={styles.body}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <ContentHeading text={t(texts.supportType.header)} />
          <RadioGroupSection
            items={supportTypes}
            keyExtractor={(type) => type}
            itemToText={(type) => t(texts.supportType.supportTypeDescription(type))}
            selected={supportType}
            onSelect={(type) => changeForm({ supportType: type })}
          />
          {supportType === SupportType.UNABLE_TO_CLOSE ? (
            <MessageInfoBox
              type="info"
              message={t(texts.supportType.noEndInfo(operatorName))}
              a11yLiveRegion="polite"
            />
          ) : null}

          <ContentHeading text={t(texts.comment.header)} />
          <Section>
            <TextInputSectionItem
              label={t(texts.comment.label)}
              inlineLabel={false}
              placeholder={t(texts.comment.placeholder)}
              value={comment}
              onChangeText={(text) => changeForm({ comment: text })}
              autoCapitalize="sentences"
              multiline
              numberOfLines={3}
              style={styles.comment}
              errorText={
                showError && !form.isCommentValid
                  ? t(texts.comment.errorMessage(MAX_SUPPORT_COMMENT_LENGTH))
                  : undefined
              }
            />
          </Section>

          <ContentHeading text={t(texts.contactInfo.header)} />
          <ContactFields form={form} />

          <View style={styles.note}>
            <ThemeText typography="body__secondary">{t(texts.location.header)}</ThemeText>
            <ThemeText typography="body__tertiary">{t(texts.location.description(operatorName))}</ThemeText>
          </View>
          {supportRequestStatus === 'error' && showError && form.isAllInputValid ? (
            <MessageInfoBox
              type="error"
              message={t(texts.submitError(operatorName))}
              a11yLiveRegion="polite"
            />
          ) : null}
          <Button
            expanded
            text={t(texts.submitButton)}
            onPress={form.onSubmit}
            loading={supportRequestStatus === 'pending'}
            testID="submitButton"
          />
        </ScrollView>
      </KeyboardRoom>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  body: { flex: 1 },
  content: { gap: spacing.small, padding: spacing.medium },
  comment: { textAlignVertical: 'top' },
  note: { gap: spacing.xSmall, margin: spacing.medium },
}));
