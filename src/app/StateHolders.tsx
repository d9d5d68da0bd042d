import type { ComponentType, PropsWithChildren } from 'react';
import { AnalyticsContextProvider } from '@/core/analytics/AnalyticsContext';
import { QueryCacheProvider } from '@/core/api/QueryCacheProvider';
import { AuthContextProvider } from '@/core/auth/AuthContext';
import { FirestoreConfigurationContextProvider } from '@/core/configuration/FirestoreConfigurationContext';
import { FeatureTogglesContextProvider } from '@/core/feature-toggles/FeatureTogglesContext';
import { PreferencesContextProvider } from '@/core/preferences/PreferencesContext';
import { RemoteConfigContextProvider } from '@/core/remote-config/RemoteConfigContext';
import { TimeContextProvider } from '@/core/time/TimeContext';
import { AppLanguageContextProvider } from '@/core/translations/AppLanguageContext';
import { LocaleContextProvider } from '@/core/translations/LocaleContext';
import { MobileTokenContextProvider } from '@/domain/mobile-token/MobileTokenContext';
import { MapContextProvider } from '@/domain/mobility/MapContext';
import { TicketingContextProvider } from '@/domain/ticketing/TicketingContext';
import { FavoritesContextProvider } from '@/features/favorites/FavoritesContext';
import { GeolocationContextProvider } from '@/features/location/GeolocationContext';
import { SearchHistoryContextProvider } from '@/features/location/SearchHistoryContext';
import { AnnouncementsContextProvider } from '@/features/messages/announcements/AnnouncementsContext';
import { FeedbackQuestionsContextProvider } from '@/features/messages/feedback/FeedbackQuestionsContext';
import { GlobalMessagesContextProvider } from '@/features/messages/global-messages/GlobalMessagesContext';
import { PopOverContextProvider } from '@/features/messages/pop-over/PopOverContext';
import { NotificationContextProvider } from '@/features/notifications/NotificationContext';
import { OnboardingContextProvider } from '@/features/onboarding/OnboardingContext';
import { BeaconsContextProvider } from '@/features/travel-habits/BeaconsContext';
import { FiltersContextProvider } from '@/features/trip-search/FiltersContext';
import { AccessibilityContextProvider } from '@/ui/accessibility/AccessibilityContext';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ThemeContextProvider } from '@/ui/theme/ThemeContext';

/** From the outside in: each may read those before it. */
export const stateHolders: ComponentType<PropsWithChildren>[] = [
  PreferencesContextProvider,
  LocaleContextProvider,
  QueryCacheProvider,
  RemoteConfigContextProvider,
  FeatureTogglesContextProvider,
  AuthContextProvider,
  AnalyticsContextProvider,
  TimeContextProvider,
  AccessibilityContextProvider,
  ThemeContextProvider,
  FavoritesContextProvider,
  FiltersContextProvider,
  SearchHistoryContextProvider,
  FirestoreConfigurationContextProvider,
  TicketingContextProvider,
  MobileTokenContextProvider,
  AppLanguageContextProvider,
  GeolocationContextProvider,
  MapContextProvider,
  GlobalMessagesContextProvider,
  AnnouncementsContextProvider,
  NotificationContextProvider,
  PopOverContextProvider,
  BottomSheetContextProvider,
  FeedbackQuestionsContextProvider,
  BeaconsContextProvider,
  OnboardingContextProvider,
];

export const StateHolders = ({ children }: PropsWithChildren) =>
  stateHolders.reduceRight((inner, Holder) => <Holder>{inner}</Holder>, <>{children}</>);
