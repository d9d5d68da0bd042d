/*
 * Shows one scooter, fetched by its id, with its price, battery and any benefit above a footer
 * that takes one of two shapes. The vehicle query feeds the rest: the system, the operator's id,
 * the benefit and the choice of footer are worked out from its answer, and from undefined until it
 * comes. If the scooter can be rented here, the footer holds the rental action and help. Otherwise
 * it leads to the operator's app, with a button for reporting bad parking when that is switched
 * on.
 */
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { MobilityTexts, ScooterTexts } from '@/domain/mobility/MobilityTexts';
import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { useOperators } from '@/domain/mobility/useOperators';
import { useVehicleQuery } from '@/domain/mobility/useVehicleQuery';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { OperatorBenefit } from '../operators/OperatorBenefit';
import { HelpButton } from '../scooter/HelpButton';
import { ShmoActionButton } from '../scooter/ShmoActionButton';
import { useShmoRequirements } from '../scooter/useShmoRequirements';
import { VehicleCard } from '../scooter/VehicleCard';
import { MobilitySheet } from './MobilitySheet';
import { OperatorAppFooter } from './OperatorAppFooter';
import { useSystem } from './useSystem';

export interface ScooterSheetProps {
  vehicleId: string;
  onClose: () => void;
  onReportParkingViolation: () => void;
  onVehicleReceived?: (vehicle: AutoSelectedMapItem) => void;
  /** Makes room for the help. */
  navigateSupportCallback: () => void;
  loginCallback: () => void;
  startOnboardingCallback: () => void;
}

/** A scooter that stands in the street. Some can be rented right here. */
export function ScooterSheet({
  vehicleId,
  onClose,
  onReportParkingViolation,
  onVehicleReceived,
  navigateSupportCallback,
  loginCallback,
  startOnboardingCallback,
}: ScooterSheetProps) {
  const { t } = useTranslation();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { data: vehicle, isLoading } = useVehicleQuery(vehicleId);
  const { isLoading: areRequirementsLoading } = useShmoRequirements();
  // The operator's own name is passed in place of the default, which is the name of the system.
  // With a system called "Voyage Storhamn" run by "Voyage", this sheet says "Voyage".
  const system = useSystem(vehicle, vehicle?.system.operator.name);
  const { operatorId, operatorName, brandLogoUrl } = system;
  const { operatorBenefit } = useOperatorBenefit(operatorId);
  // Undefined for an operator that is not in the configuration, which counts as no further down.
  const isRentedHere = useOperators().byId(operatorId)?.isDeepIntegrationEnabled;
  useDoOnceOnItemReceived(onVehicleReceived, vehicle);

  // Renting here takes both the general switch and the operator's own. If either is off, or the
  // operator is unknown, the traveller gets the way into the operator's app.
  const footer =
    isShmoDeepIntegrationEnabled && isRentedHere ? (
      <>
        <ShmoActionButton
          onLogin={loginCallback}
          onStartOnboarding={startOnboardingCallback}
          vehicleId={vehicleId}
          operatorId={operatorId}
        />
        <HelpButton
          onPress={() => {
            // Runs before the route opens, so that room has been made by the time the help
            // appears.
            navigateSupportCallback();
            openRoute('Root_ScooterHelpScreen', { vehicleId, operatorId });
          }}
        />
      </>
    ) : (
      <>
        <OperatorAppFooter {...system} />
        <ReportButton onPress={onReportParkingViolation} />
      </>
    );

  // The requirements hold the sheet back only once there is a vehicle. If the query ends without
  // one, the message that it was not found need not wait for them.
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Scooter))}
      onClose={onClose}
      maxHeightValue={0.6}
      isLoading={isLoading || (Boolean(vehicle) && areRequirementsLoading)}
      errorMessage={vehicle ? undefined : t(ScooterTexts.loadingFailed)}
      footer={footer}
    >
      {operatorBenefit ? <OperatorBenefit benefit={operatorBenefit} formFactor={FormFactor.Scooter} /> : null}
      {vehicle ? (
        <VehicleCard
          pricingPlan={vehicle.pricingPlan}
          currentFuelPercent={vehicle.currentFuelPercent}
          currentRangeMeters={vehicle.currentRangeMeters}
          operatorName={operatorName}
          brandLogoUrl={brandLogoUrl}
        />
      ) : null}
    </MobilitySheet>
  );
}

/**
 * Renders nothing while reporting is switched off, so the footer can include it without asking.
 * The hooks run before that choice, as their order must be the same in each render.
 */
function ReportButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const { isParkingViolationsReportingEnabled } = useFeatureTogglesContext();
  return isParkingViolationsReportingEnabled ? (
    <Button
      expanded
      mode="secondary"
      backgroundColor={color.background.neutral[1]}
      text={t(MobilityTexts.reportParkingViolation)}
      rightIcon={{ svg: ArrowRight }}
      onPress={onPress}
    />
  ) : null;
}
