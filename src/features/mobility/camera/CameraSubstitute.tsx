import { type PropsWithChildren, type Ref, useState } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { showAlert } from '@/platform/alert';
import { choosePhoto } from '@/platform/camera/choosePhoto';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { Button } from '@/ui/components/Button';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { StyleSheet } from '@/ui/theme';
import type { CameraUse } from './Camera';
import { CameraTexts } from './CameraTexts';

const texts = CameraTexts.substitute;

type CameraSubstituteProps = PropsWithChildren<CameraUse & { focusRef?: Ref<View> }>;

/** For those without a camera: they choose a picture, or type what stands beside the code. The children say why. */
export function CameraSubstitute({ mode, onCapture, focusRef, children }: CameraSubstituteProps) {
  const styles = useStyles();
  return (
    <KeyboardRoom style={styles.content}>
      {children}
      {mode === 'qr' ? (
        <CodeField onCode={onCapture} />
      ) : (
        <PhotoButton onPhoto={onCapture} focusRef={focusRef} />
      )}
    </KeyboardRoom>
  );
}

interface PhotoButtonProps {
  onPhoto: Extract<CameraUse, { mode: 'photo' }>['onCapture'];
  focusRef?: Ref<View>;
}

function PhotoButton({ onPhoto, focusRef }: PhotoButtonProps) {
  const { t } = useTranslation();
  const choose = async () => {
    try {
      const path = await choosePhoto();
      if (path) await onPhoto({ path });
    } catch (error) {
      console.warn('Failed to read the chosen picture', error);
      showAlert(t(texts.unreadable));
    }
  };
  return (
    <Button ref={focusRef} expanded text={t(texts.choosePhoto)} onPress={choose} testID="choosePhotoButton" />
  );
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
