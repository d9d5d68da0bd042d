import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { ViolationsReportingProvider } from '@/domain/mobility/types';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { MobilitySheet } from '../sheets/MobilitySheet';
import { ParkingViolationTexts } from './ParkingViolationTexts';
import { ProviderLogo } from './ProviderLogo';
import { SelectGroup } from './SelectGroup';

/** Without an id when the traveller doesn't know whose the vehicle is. */
export type ProviderChoice = Omit<ViolationsReportingProvider, 'id'> & { id?: number };

interface Props {
  providers: ProviderChoice[];
  /** A code was read, and nobody knows it. */
  qrScanFailed: boolean;
  onSelect: (provider: ProviderChoice) => void;
}

const texts = ParkingViolationTexts.selectProvider;

/** Asks whose vehicle is reported, where its code doesn't tell. */
export function SelectProviderBottomSheet({ providers, qrScanFailed, onSelect }: Props) {
  const { t } = useTranslation();
  const [picked, setPicked] = useState<ProviderChoice>();
  return (
    <MobilitySheet
      title={t(texts.title)}
      maxHeightValue={0.8}
      footer={
        <Button
          expanded
          text={t(texts.confirm)}
          disabled={!picked}
          onPress={() => picked && onSelect(picked)}
          testID="sendReportButton"
        />
      }
    >
      <ThemeText>{t(qrScanFailed ? texts.qrFailedDescription : texts.description)}</ThemeText>
      <SelectGroup
        mode="radio"
        items={providers}
        onSelect={setPicked}
        keyExtractor={({ id }) => `provider${id}`}
        generateAccessibilityLabel={({ name }) => name}
        renderItem={(provider, selected) => <ProviderRow provider={provider} selected={selected} />}
      />
    </MobilitySheet>
  );
}

function ProviderRow({ provider, selected }: { provider: ProviderChoice; selected: boolean }) {
  const styles = useStyles();
  const { interactive, background } = useThemeContext().theme.color;
  return (
    <View style={styles.row}>
      <ProviderLogo provider={provider} style={[styles.logo, selected && styles.selectedLogo]} />
      <ThemeText color={selected ? interactive[2].active : background.neutral[0]} style={styles.name}>
        {provider.name}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  logo: { borderWidth: border.width.slim, borderColor: color.background.neutral[0].background },
  selectedLogo: { borderColor: color.interactive[0].default.background },
  name: { flex: 1 },
}));
