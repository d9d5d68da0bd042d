import { useState } from 'react';
import { View } from 'react-native';
import { type UserPreferences, usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { Inspector } from './Inspector';
import { MapEntry } from './MapEntry';

export const PreferencesInspector = () => (
  <Inspector title="Preferences">
    <PreferenceRows />
  </Inspector>
);

function PreferenceRows() {
  const { preferences, resetPreference } = usePreferencesContext();
  // The row of a preference that is reset stays, to show that it is.
  const [firstNames] = useState(Object.keys(preferences));
  const names = [...new Set([...firstNames, ...Object.keys(preferences)])] as (keyof UserPreferences)[];
  return (
    <>
      <ThemeText typography="body__secondary">{'Press a line to reset to undefined \n'}</ThemeText>
      {names.map((name) => (
        <PressableOpacity key={name} accessibilityRole="button" onPress={() => resetPreference(name)}>
          {/* Otherwise a press on the value copies it. */}
          <View pointerEvents="none">
            <MapEntry title={name} value={preferences[name]} />
          </View>
        </PressableOpacity>
      ))}
    </>
  );
}
