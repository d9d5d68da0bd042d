/*
 * Lets a developer type a server address and keep it in storage under the key of the token
 * service. The stored address is read once on mount; after that the text lives in local state, and
 * storage changes on a press of the button and not while typing.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { storage } from '@/core/storage/storage';
import { DEBUG_ADDRESS_KEY } from '@/domain/mobile-token/tokenService';
import { Button } from '@/ui/components/Button';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { useThemeContext } from '@/ui/theme';

/** Sends the requests for the travel token, and only those, to another server. */
export function DebugTokenServerAddress() {
  const { spacing } = useThemeContext().theme;
  const [address, setAddress] = useState('');
  useEffect(() => {
    // When nothing is stored, undefined becomes '', so the input shows its placeholder and its
    // value remains a string.
    void storage.get(DEBUG_ADDRESS_KEY).then((stored = '') => setAddress(stored));
  }, []);
  return (
    <View>
      <Section>
        <TextInputSectionItem
          label="Server IP Address"
          inlineLabel={false}
          value={address}
          onChangeText={setAddress}
          placeholder="e.g. http://10.0.0.12:8082 (Leave blank to use default)"
          clearButtonMode="always"
          autoCapitalize="none"
          autoCorrect={false}
        />
      </Section>
      <Button
        expanded
        text="Use IP Address"
        onPress={() =>
          void (address ? storage.set(DEBUG_ADDRESS_KEY, address) : storage.remove(DEBUG_ADDRESS_KEY))
        }
        style={{ marginVertical: spacing.small }}
      />
    </View>
  );
}
