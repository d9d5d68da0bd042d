import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { CompactTicketCard, type CompactTicketProps } from './CompactTicketCard';

/** The rest rarely takes longer. */
const LATE_MS = 2000;

/** That of `InspectionSymbol`. */
const SYMBOL_SIZE = 72;

const NO_BREAK_SPACE = '\u00a0';

/** What a ticket can show while `CompactFareContractInfo` is on its way. It keeps the room, so that nothing moves. */
export function EarlyTicket(props: CompactTicketProps) {
  const { t } = useTranslation();
  const isLate = useDelayGate(LATE_MS);
  return (
    <CompactTicketCard
      {...props}
      title={isLate ? t(dictionary.loading) : NO_BREAK_SPACE}
      symbol={<View style={{ width: SYMBOL_SIZE, height: SYMBOL_SIZE }} />}
    />
  );
}
