import { sendToSandbox } from './sendToSandbox';

export const logScreenView = (screen: string) => void sendToSandbox('screen-views', { screen });

export const setAnalyticsProperties = (properties: Record<string, string>) =>
  sendToSandbox('screen-views', { properties });

export const logUsageEvent = (event: string) => void sendToSandbox('screen-views', { event });
