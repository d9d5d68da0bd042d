/**
 * The closed sets of texts that the journey planner speaks. A member is named after its text: `BikePark` is
 * "bike_park". A text that came from the journey planner and is in no set is kept as it is.
 */
type MemberName<Text extends string> = Text extends `${infer Head}_${infer Tail}`
  ? `${Capitalize<Head>}${MemberName<Tail>}`
  : Capitalize<Text>;

type Enumeration<Text extends string> = { readonly [Value in Text as MemberName<Value>]: Value };

const memberName = (text: string) => text.replace(/(?:^|_)(.)/g, (_, letter: string) => letter.toUpperCase());

const enumerate = <const Text extends string>(...texts: Text[]) =>
  Object.fromEntries(texts.map((text) => [memberName(text), text])) as Enumeration<Text>;

type ValueOf<Members> = Members[keyof Members];

export const AbsoluteDirection = enumerate(
  'east',
  'north',
  'northeast',
  'northwest',
  'south',
  'southeast',
  'southwest',
  'west',
);
export type AbsoluteDirection = ValueOf<typeof AbsoluteDirection>;

export const AlternativeLegsFilter = enumerate(
  'noFilter',
  'sameAuthority',
  'sameLine',
  'sameMode',
  'sameSubmode',
);
export type AlternativeLegsFilter = ValueOf<typeof AlternativeLegsFilter>;

export const ArrivalDeparture = enumerate('arrivals', 'both', 'departures');
export type ArrivalDeparture = ValueOf<typeof ArrivalDeparture>;

export const BicycleOptimisationMethod = enumerate('flat', 'greenways', 'quick', 'safe', 'triangle');
export type BicycleOptimisationMethod = ValueOf<typeof BicycleOptimisationMethod>;

export const BikesAllowed = enumerate('allowed', 'noInformation', 'notAllowed');
export type BikesAllowed = ValueOf<typeof BikesAllowed>;

export const BookingMethod = enumerate('callDriver', 'callOffice', 'online', 'phoneAtStop', 'text');
export type BookingMethod = ValueOf<typeof BookingMethod>;

export const DirectionType = enumerate('anticlockwise', 'clockwise', 'inbound', 'outbound', 'unknown');
export type DirectionType = ValueOf<typeof DirectionType>;

export const FilterPlaceType = enumerate('bicycleRent', 'bikePark', 'carPark', 'quay', 'stopPlace');
export type FilterPlaceType = ValueOf<typeof FilterPlaceType>;

export const InputField = enumerate('dateTime', 'from', 'intermediatePlace', 'to');
export type InputField = ValueOf<typeof InputField>;

export const InterchangePriority = enumerate('allowed', 'notAllowed', 'preferred', 'recommended');
export type InterchangePriority = ValueOf<typeof InterchangePriority>;

export const InterchangeWeighting = enumerate(
  'interchangeAllowed',
  'noInterchange',
  'preferredInterchange',
  'recommendedInterchange',
);
export type InterchangeWeighting = ValueOf<typeof InterchangeWeighting>;

export const ItineraryFilterDebugProfile = enumerate(
  'limitToNumOfItineraries',
  'limitToSearchWindow',
  'listAll',
  'off',
);
export type ItineraryFilterDebugProfile = ValueOf<typeof ItineraryFilterDebugProfile>;

export const Locale = enumerate('no', 'us');
export type Locale = ValueOf<typeof Locale>;

export const Mode = enumerate(
  'air',
  'bicycle',
  'bus',
  'cableway',
  'car',
  'coach',
  'foot',
  'funicular',
  'lift',
  'metro',
  'monorail',
  'rail',
  'scooter',
  'taxi',
  'tram',
  'trolleybus',
  'water',
);
export type Mode = ValueOf<typeof Mode>;

export const MultiModalMode = enumerate('all', 'child', 'parent');
export type MultiModalMode = ValueOf<typeof MultiModalMode>;

export const OccupancyStatus = enumerate(
  'crushedStandingRoomOnly',
  'empty',
  'fewSeatsAvailable',
  'full',
  'manySeatsAvailable',
  'noData',
  'notAcceptingPassengers',
  'standingRoomOnly',
);
export type OccupancyStatus = ValueOf<typeof OccupancyStatus>;

export const PurchaseWhen = enumerate(
  'advanceAndDayOfTravel',
  'dayOfTravelOnly',
  'other',
  'timeOfTravelOnly',
  'untilPreviousDay',
);
export type PurchaseWhen = ValueOf<typeof PurchaseWhen>;

export const RealtimeState = enumerate('Added', 'canceled', 'modified', 'scheduled', 'updated');
export type RealtimeState = ValueOf<typeof RealtimeState>;

export const RelativeDirection = enumerate(
  'circleClockwise',
  'circleCounterclockwise',
  'continue',
  'depart',
  'elevator',
  'hardLeft',
  'hardRight',
  'left',
  'right',
  'slightlyLeft',
  'slightlyRight',
  'uturnLeft',
  'uturnRight',
);
export type RelativeDirection = ValueOf<typeof RelativeDirection>;

export const ReportType = enumerate('general', 'incident');
export type ReportType = ValueOf<typeof ReportType>;

export const RoutingErrorCode = enumerate(
  'locationNotFound',
  'noStopsInRange',
  'noTransitConnection',
  'noTransitConnectionInSearchWindow',
  'outsideBounds',
  'outsideServicePeriod',
  'walkingBetterThanTransit',
);
export type RoutingErrorCode = ValueOf<typeof RoutingErrorCode>;

export const ServiceAlteration = enumerate('cancellation', 'extraJourney', 'planned', 'replaced');
export type ServiceAlteration = ValueOf<typeof ServiceAlteration>;

export const Severity = enumerate(
  'noImpact',
  'normal',
  'severe',
  'slight',
  'undefined',
  'unknown',
  'verySevere',
  'verySlight',
);
export type Severity = ValueOf<typeof Severity>;

export const StopCondition = enumerate(
  'destination',
  'exceptionalStop',
  'notStopping',
  'requestStop',
  'startPoint',
);
export type StopCondition = ValueOf<typeof StopCondition>;

export const StopInterchangePriority = enumerate('allowed', 'discouraged', 'preferred', 'recommended');
export type StopInterchangePriority = ValueOf<typeof StopInterchangePriority>;

export const StreetMode = enumerate(
  'bicycle',
  'bike_park',
  'bike_rental',
  'car',
  'car_park',
  'car_pickup',
  'car_rental',
  'flexible',
  'foot',
  'scooter_rental',
);
export type StreetMode = ValueOf<typeof StreetMode>;

export const TransportMode = enumerate(
  'air',
  'bus',
  'cableway',
  'coach',
  'funicular',
  'lift',
  'metro',
  'monorail',
  'rail',
  'taxi',
  'tram',
  'trolleybus',
  'unknown',
  'water',
);
export type TransportMode = ValueOf<typeof TransportMode>;

export const TransportSubmode = enumerate(
  'SchengenAreaFlight',
  'airportBoatLink',
  'airportLinkBus',
  'airportLinkRail',
  'airshipService',
  'allFunicularServices',
  'allHireVehicles',
  'allTaxiServices',
  'bikeTaxi',
  'blackCab',
  'cableCar',
  'cableFerry',
  'canalBarge',
  'carTransportRailService',
  'chairLift',
  'charterTaxi',
  'cityTram',
  'communalTaxi',
  'commuterCoach',
  'crossCountryRail',
  'dedicatedLaneBus',
  'demandAndResponseBus',
  'domesticCharterFlight',
  'domesticFlight',
  'domesticScheduledFlight',
  'dragLift',
  'expressBus',
  'funicular',
  'helicopterService',
  'highFrequencyBus',
  'highSpeedPassengerService',
  'highSpeedRail',
  'highSpeedVehicleService',
  'hireCar',
  'hireCycle',
  'hireMotorbike',
  'hireVan',
  'intercontinentalCharterFlight',
  'intercontinentalFlight',
  'international',
  'internationalCarFerry',
  'internationalCharterFlight',
  'internationalCoach',
  'internationalFlight',
  'internationalPassengerFerry',
  'interregionalRail',
  'lift',
  'local',
  'localBus',
  'localCarFerry',
  'localPassengerFerry',
  'localTram',
  'longDistance',
  'metro',
  'miniCab',
  'mobilityBus',
  'mobilityBusForRegisteredDisabled',
  'nationalCarFerry',
  'nationalCoach',
  'nationalPassengerFerry',
  'nightBus',
  'nightRail',
  'postBoat',
  'postBus',
  'rackAndPinionRailway',
  'railReplacementBus',
  'railShuttle',
  'railTaxi',
  'regionalBus',
  'regionalCarFerry',
  'regionalCoach',
  'regionalPassengerFerry',
  'regionalRail',
  'regionalTram',
  'replacementRailService',
  'riverBus',
  'roadFerryLink',
  'roundTripCharterFlight',
  'scheduledFerry',
  'schoolAndPublicServiceBus',
  'schoolBoat',
  'schoolBus',
  'schoolCoach',
  'shortHaulInternationalFlight',
  'shuttleBus',
  'shuttleCoach',
  'shuttleFerryService',
  'shuttleFlight',
  'shuttleTram',
  'sightseeingBus',
  'sightseeingCoach',
  'sightseeingFlight',
  'sightseeingService',
  'sightseeingTram',
  'sleeperRailService',
  'specialCoach',
  'specialNeedsBus',
  'specialTrain',
  'streetCableCar',
  'suburbanRailway',
  'telecabin',
  'telecabinLink',
  'touristCoach',
  'touristRailway',
  'trainFerry',
  'trainTram',
  'tube',
  'undefined',
  'undefinedFunicular',
  'unknown',
  'urbanRailway',
  'waterTaxi',
);
export type TransportSubmode = ValueOf<typeof TransportSubmode>;

export const VertexType = enumerate('bikePark', 'bikeShare', 'normal', 'transit');
export type VertexType = ValueOf<typeof VertexType>;

export const WheelchairBoarding = enumerate('noInformation', 'notPossible', 'possible');
export type WheelchairBoarding = ValueOf<typeof WheelchairBoarding>;

/** What the service of live vehicle positions says of a vehicle. */
export const VehicleStatusEnumeration = {
  Assigned: 'ASSIGNED',
  AtOrigin: 'AT_ORIGIN',
  Cancelled: 'CANCELLED',
  Completed: 'COMPLETED',
  InProgress: 'IN_PROGRESS',
  OffRoute: 'OFF_ROUTE',
} as const;
export type VehicleStatusEnumeration = ValueOf<typeof VehicleStatusEnumeration>;
