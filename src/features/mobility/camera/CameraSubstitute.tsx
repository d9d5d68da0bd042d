import { useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { choosePhoto } from '@/platform/camera/choosePhoto';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { StyleSheet } from '@/ui/theme';
import type { CameraUse } from './Camera';
import { CameraTexts } from './CameraTexts';

const texts = CameraTexts.substitute;

/** For those without a camera: they choose a picture, or type what stands beside the code. */
export function CameraSubstitute({ mode, onCapture, onRetry }: CameraUse & { onRetry: () => void }) {
  const styles = useStyles();
  const { t } = useTranslation();
  return (
    <KeyboardRoom style={styles.content}>
      <MessageInfoBox
        type="info"
        message={t(texts.message)}
        onPressConfig={{ text: t(dictionary.retry), action: onRetry }}
      />
      {mode === 'qr' ? <CodeField onCode={onCapture} /> : <PhotoButton onPhoto={onCapture} />}
    </KeyboardRoom>
  );
}

function PhotoButton({ onPhoto }: { onPhoto: Extract<CameraUse, { mode: 'photo' }>['onCapture'] }) {
  const { t } = useTranslation();
  const choose = async () => {
    const path = await choosePhoto();
    if (path) onPhoto({ path });
  };
  return <Button expanded text={t(texts.choosePhoto)} onPress={choose} testID="choosePhotoButton" />;
}

function CodeField({ onCode }: { onCode: (code: string) => void }) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const use = () => {
    if (code.trim()) onCode(code.trim());
  };
  return (
    <>
      <Section>
        <TextInputSectionItem
          label={t(texts.code)}
          inlineLabel={false}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={use}
          autoCapitalize="none"
          autoCorrect={false}
          testID="codeInput"
        />
      </Section>
      <Button expanded text={t(texts.useCode)} onPress={use} testID="useCodeButton" />
    </>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { flex: 1, justifyContent: 'center', gap: spacing.medium },
}));
