import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { OperatorActionButton } from '../operators/OperatorActionButton';
import type { useSystem } from './useSystem';

/** The way into the operator's app, where it can open the vehicle or station. */
export function OperatorAppFooter({
  operatorId,
  operatorName,
  appStoreUri,
  rentalAppUri,
}: ReturnType<typeof useSystem>) {
  const { operatorBenefit } = useOperatorBenefit(operatorId);
  return rentalAppUri ? (
    <OperatorActionButton
      operatorId={operatorId}
      operatorName={operatorName}
      benefit={operatorBenefit}
      appStoreUri={appStoreUri}
      rentalAppUri={rentalAppUri}
    />
  ) : null;
}
