import type { RemoteConfig } from '@/core/remote-config/remoteConfig';

type RemoteConfigFlag = {
  [Key in keyof RemoteConfig]: RemoteConfig[Key] extends boolean ? Key : never;
}[keyof RemoteConfig];

/** All toggles, in the order of the developer screen, with the value that each follows. */
export const toggleSpecifications = [
  { name: 'isActivateTicketNowEnabled', remoteConfigKey: 'enable_activate_ticket_now' },
  { name: 'isBackendSmsAuthEnabled', remoteConfigKey: 'enable_backend_sms_auth' },
  { name: 'isBeaconsEnabled', remoteConfigKey: 'enable_beacons' },
  { name: 'isBonusProgramEnabled', remoteConfigKey: 'enable_bonus_program' },
  { name: 'isCarSharingInMapEnabled', remoteConfigKey: 'enable_car_sharing_in_map' },
  { name: 'isCityBikesInMapEnabled', remoteConfigKey: 'enable_city_bikes_in_map' },
  { name: 'isFlexibleTransportEnabled', remoteConfigKey: 'enable_flexible_transport' },
  { name: 'isFlexibleTransportOnAccessModeEnabled', remoteConfigKey: 'use_flexible_on_accessMode' },
  { name: 'isFlexibleTransportOnDirectModeEnabled', remoteConfigKey: 'use_flexible_on_directMode' },
  { name: 'isFlexibleTransportOnEgressModeEnabled', remoteConfigKey: 'use_flexible_on_egressMode' },
  {
    name: 'isFromTravelSearchToTicketBoatEnabled',
    remoteConfigKey: 'enable_from_travel_search_to_ticket_boat',
  },
  { name: 'isFromTravelSearchToTicketEnabled', remoteConfigKey: 'enable_from_travel_search_to_ticket' },
  { name: 'isGeofencingZonesEnabled', remoteConfigKey: 'enable_geofencing_zones' },
  { name: 'isLoadingErrorScreenEnabled', remoteConfigKey: 'enable_loading_error_screen' },
  { name: 'isLoadingScreenEnabled', remoteConfigKey: 'enable_loading_screen' },
  { name: 'isMapV2Enabled', remoteConfigKey: 'enable_map_v2' },
  { name: 'isNonTransitTripSearchEnabled', remoteConfigKey: 'enable_non_transit_trip_search' },
  { name: 'isNynorskEnabled', remoteConfigKey: 'enable_nynorsk' },
  { name: 'isOnBehalfOfEnabled', remoteConfigKey: 'enable_on_behalf_of' },
  { name: 'isOnboardingLoginEnabled', remoteConfigKey: 'enable_onboarding_login' },
  { name: 'isOnlyStopPlacesCheckboxEnabled', remoteConfigKey: 'enable_only_stop_places_checkbox' },
  { name: 'isParkingViolationsReportingEnabled', remoteConfigKey: 'enable_parking_violations_reporting' },
  { name: 'isPosthogEnabled', remoteConfigKey: 'enable_posthog' },
  { name: 'isPushNotificationsEnabled', remoteConfigKey: 'enable_push_notifications' },
  { name: 'isRealtimeMapEnabled', remoteConfigKey: 'enable_realtime_map' },
  { name: 'isRefundsEnabled', remoteConfigKey: 'enable_refunds' },
  { name: 'isServerTimeEnabled', remoteConfigKey: 'enable_server_time' },
  { name: 'isShmoDeepIntegrationEnabled', remoteConfigKey: 'enable_shmo_deep_integration' },
  { name: 'isShowValidTimeInfoEnabled', remoteConfigKey: 'enable_show_valid_time_info' },
  { name: 'isTicketInformationEnabled', remoteConfigKey: 'enable_ticket_information' },
  { name: 'isTipsAndInformationEnabled', remoteConfigKey: 'enable_tips_and_information' },
  { name: 'isTravelAidEnabled', remoteConfigKey: 'enable_travel_aid' },
  { name: 'isTravelAidStopButtonEnabled', remoteConfigKey: 'enable_travel_aid_stop_button' },
  { name: 'isVehiclesInMapEnabled', remoteConfigKey: 'enable_vehicles_in_map' },
  { name: 'isInAppReviewEnabled', remoteConfigKey: 'enable_in_app_review' },
] as const satisfies { name: string; remoteConfigKey: RemoteConfigFlag }[];

export type FeatureToggleName = (typeof toggleSpecifications)[number]['name'];
