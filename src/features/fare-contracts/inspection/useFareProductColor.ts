import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTransportColor } from '@/ui/components/transportModes';
import { useThemeContext } from '@/ui/theme';

/** The colour of a kind of ticket: that of the first means of transport it is good for. */
export function useFareProductColor(fareProductType?: string) {
  const { fareProductTypeConfigs } = useFirestoreConfigurationContext();
  const [transport] =
    fareProductTypeConfigs.find(({ type }) => type === fareProductType)?.transportModes ?? [];
  const transportColor = useTransportColor(transport?.mode, transport?.subMode);
  const { valid } = useThemeContext().theme.color.status;
  return (transport ? transportColor : valid).primary;
}
