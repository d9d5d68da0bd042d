import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById, getReferenceDataName } from '@/core/configuration/referenceData';
import type { FareProductTypeConfig, ProductTypeTransportModes } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { type FareContract, TravelRightDirection } from '@/domain/ticketing/types';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useHarbors } from '@/domain/transit/harbors/useHarbors';
import { BorderedFromToBox, type BoxLook } from './BorderedFromToBox';
import { type Places, type RepeatablePurchase, findPlacesOfPurchase, findPlacesOfTicket } from './findPlaces';

type FareContractFromToProps = BoxLook & ({ fc: FareContract } | { rfc: RepeatablePurchase });

/** Where a ticket is valid, or one that can be bought again. Nothing when that can't be told. */
export const FareContractFromTo = (props: FareContractFromToProps) =>
  'rfc' in props ? <PurchaseFromTo {...props} /> : <TicketFromTo {...props} />;

function TicketFromTo({ fc, ...look }: BoxLook & { fc: FareContract }) {
  const { config } = useFareProduct(fc);
  return <FromTo places={findPlacesOfTicket(fc, config)} config={config} look={look} />;
}

function PurchaseFromTo({ rfc, ...look }: BoxLook & { rfc: RepeatablePurchase }) {
  const { fareProductTypeConfigs } = useFirestoreConfigurationContext();
  const config = fareProductTypeConfigs.find(({ type }) => type === rfc.preassignedFareProduct.type);
  return <FromTo places={findPlacesOfPurchase(rfc, config)} config={config} look={look} />;
}

interface FromToProps {
  places?: Places;
  config?: FareProductTypeConfig;
  look: BoxLook;
}

function FromTo({ places, config, look }: FromToProps) {
  switch (places?.kind) {
    case 'school':
      return <SchoolFromTo {...places} {...look} />;
    case 'harbors':
      return <HarborsFromTo {...places} {...look} transportModes={config?.transportModes} />;
    case 'zones':
      return <ZonesFromTo {...places} {...look} />;
    case undefined:
      return null;
  }
}

function SchoolFromTo({ schoolName, ...look }: BoxLook & { schoolName: string }) {
  const { t } = useTranslation();
  return (
    <BorderedFromToBox
      {...look}
      fromText={t(FareContractTexts.school.home)}
      toText={schoolName}
      direction={TravelRightDirection.Both}
    />
  );
}

type HarborsFromToProps = BoxLook & {
  startPointRef: string;
  endPointRef?: string;
  direction: TravelRightDirection;
  /** Harbours are known by the boats that call at them. */
  transportModes?: ProductTypeTransportModes[];
};

function HarborsFromTo({ startPointRef, endPointRef, transportModes, ...box }: HarborsFromToProps) {
  const { data: harbors } = useHarbors(undefined, transportModes);
  const getName = (harborId?: string) => harbors.find(({ id }) => id === harborId)?.name;
  const fromText = getName(startPointRef);
  return fromText ? <BorderedFromToBox {...box} fromText={fromText} toText={getName(endPointRef)} /> : null;
}

function ZonesFromTo({ tariffZoneRefs, ...look }: BoxLook & { tariffZoneRefs: string[] }) {
  const { t, language } = useTranslation();
  const { tariffZones } = useFirestoreConfigurationContext();
  const [fromId, toId] = [tariffZoneRefs[0]!, tariffZoneRefs.at(-1)!];
  const getText = (zoneId: string) => {
    const zone = findReferenceDataById(tariffZones, zoneId);
    return zone && `${t(dictionary.zone)} ${getReferenceDataName(zone, language)}`;
  };
  const fromText = getText(fromId);
  return fromText ? (
    <BorderedFromToBox
      {...look}
      fromText={fromText}
      toText={toId === fromId ? undefined : getText(toId)}
      direction={TravelRightDirection.Both}
    />
  ) : null;
}
