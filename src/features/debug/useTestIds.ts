import { useEffect } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { showTestIds } from '@/platform/testIds';

/** Labels everything with its test id while a developer wants it, also in the component gallery. */
export function useTestIds() {
  const { showTestIds: isOn = false } = usePreferencesContext().preferences;
  useEffect(() => {
    showTestIds(isOn).catch(notifyBugsnag);
  }, [isOn]);
}
