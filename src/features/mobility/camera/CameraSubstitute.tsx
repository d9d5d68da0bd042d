import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { choosePhoto } from '@/platform/camera/choosePhoto';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { StyleSheet } from '@/ui/theme';
import type { CameraUse } from './Camera';
import { CameraTexts } from './CameraTexts';

const texts = CameraTexts.substitute;

/** For those without a camera: they choose a picture, or type what stands beside the code. */
export function CameraSubstitute({ mode, onCapture }: CameraUse) {
  const styles = useStyles();
  const { t } = useTranslation();
  return (
    <View style={styles.content}>
      <MessageInfoBox type="info" message={t(texts.message)} />
      {mode === 'qr' ? <CodeField onCode={onCapture} /> : <PhotoButton onPhoto={onCapture} />}
    </View>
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
