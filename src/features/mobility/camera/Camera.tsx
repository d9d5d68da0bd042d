import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet as NativeStyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { CameraPreview, type CameraPreviewRef } from '@/platform/camera/CameraPreview';
import { openSettings } from '@/platform/openUrl';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Processing } from '@/ui/components/Processing';
import { StyleSheet } from '@/ui/theme';
import { CameraSubstitute } from './CameraSubstitute';
import { CameraTexts } from './CameraTexts';
import { CaptureButton } from './CaptureButton';
import { useOneAtATime } from './useOneAtATime';
import type { CameraPermission } from './usePermissions';

export interface CapturedPhoto {
  /** Where its file stands. */
  path: string;
}

/** What the camera is for: a code is reported as long as it is in sight, a photo at a press. */
export type CameraUse =
  | { mode: 'qr'; onCapture: (code: string) => void }
  | { mode: 'photo'; onCapture: (photo: CapturedPhoto) => Promise<void> };

type CameraProps = CameraUse & {
  permission: CameraPermission;
  style?: StyleProp<ViewStyle>;
  /** Goes to the shutter, or to the button that stands in for it. */
  focusRef?: Ref<View>;
};

/** The camera on the back, once the traveller allows it. */
export function Camera({ permission, style, focusRef, ...use }: CameraProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const [isMissing, setIsMissing] = useState(false);
  const previewRef = useRef<CameraPreviewRef>(null);
  const { isAuthorized } = permission;
  const check = useEffectEvent(permission.check);
  useEffect(() => void check(), []);

  const takePhoto = useOneAtATime(async () => {
    if (use.mode !== 'photo') return;
    try {
      const path = await previewRef.current?.takePhoto();
      if (path) await use.onCapture({ path });
    } catch (error) {
      console.warn('Failed to take a photo', error);
      setIsMissing(true);
    }
  });

  if (isMissing) {
    return (
      <CameraSubstitute {...use} focusRef={focusRef}>
        <MessageInfoBox
          type="info"
          message={t(CameraTexts.substitute.message)}
          onPressConfig={{ text: t(dictionary.retry), action: () => setIsMissing(false) }}
          a11yLiveRegion="polite"
        />
      </CameraSubstitute>
    );
  }
  if (isAuthorized === undefined) {
    return (
      <View style={styles.loading}>
        <Processing message={t(CameraTexts.loading)} />
      </View>
    );
  }
  if (!isAuthorized) {
    const { title, message, action } = CameraTexts.permissionRequired;
    return (
      <CameraSubstitute {...use} focusRef={focusRef}>
        <MessageInfoBox
          type="warning"
          title={t(title)}
          message={t(message)}
          onPressConfig={{ text: t(action), action: openSettings }}
          a11yLiveRegion="polite"
        />
      </CameraSubstitute>
    );
  }
  return (
    <View style={[styles.camera, style]}>
      <View style={styles.preview}>
        <CameraPreview
          ref={previewRef}
          onCode={use.mode === 'qr' ? use.onCapture : undefined}
          onMissing={() => setIsMissing(true)}
          style={NativeStyleSheet.absoluteFill}
        />
        {use.mode === 'qr' ? <View style={styles.outline} /> : null}
      </View>
      {use.mode === 'photo' ? (
        <CaptureButton onCapture={takePhoto} style={styles.shutter} focusRef={focusRef} />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  loading: { flex: 1, justifyContent: 'center' },
  camera: { flex: 1, gap: spacing.medium },
  preview: {
    flex: 1,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.regular,
    overflow: 'hidden',
  },
  /** Where the code is to be held. */
  outline: {
    width: '65%',
    aspectRatio: 1,
    borderWidth: 4,
    borderRadius: border.radius.large,
    borderColor: color.interactive[0].default.background,
  },
  shutter: { alignItems: 'center' },
}));
