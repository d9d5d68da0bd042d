/*
 * Gives a phone's name, or "Unnamed device" when it is empty, and appends " (this device)" for the
 * phone in hand.
 */
import type { TranslatedText } from '@/core/translations/commons';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { TravelTokenTexts } from './TravelTokenTexts';

const { unnamedDevice, radioBox } = TravelTokenTexts.toggleToken;

/**
 * The parentheses around the name are needed: + binds more tightly than ||, so without them a
 * phone that has a name would lose its suffix.
 */
export const getDeviceNameWithUnitInfo = (
  t: (text: TranslatedText) => string,
  { name, isThisDevice }: RemoteToken,
) => (name || t(unnamedDevice)) + (isThisDevice ? t(radioBox.phone.selection.thisDeviceSuffix) : '');
