import { isDefined } from '@/core/utils/isDefined';
import { onlyUniques } from '@/core/utils/onlyUniques';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { useThemeContext } from '@/ui/theme';

/** What the operator has to say about trips such as these. */
export function TripMessages({ tripPatterns }: { tripPatterns: TripPattern[] }) {
  const { theme } = useThemeContext();
  const legs = tripPatterns.flatMap((tripPattern) => tripPattern.legs);
  const collect = (values: (string | undefined)[]) => values.filter(isDefined).filter(onlyUniques);
  return (
    <GlobalMessage
      globalMessageContext={GlobalMessageContextEnum.appTripResults}
      textColor={theme.color.background.neutral[0]}
      ruleVariables={{
        transportModes: collect(legs.map(({ mode }) => mode)),
        transportSubmodes: collect(legs.map(({ transportSubmode }) => transportSubmode)),
        authorities: collect(legs.map(({ authority }) => authority?.id)),
      }}
    />
  );
}
