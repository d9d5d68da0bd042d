import * as Linking from 'expo-linking';
import { isAppAddress, isExternalAddress, isPublishedAddress } from './addressSchemes';

/** For links in what others wrote (situations, bookings): web pages, e-mail, telephone. */
export const openExternalUrl = (url: string) => open(url, isExternalAddress);

/** For links that the operator publishes: they may also lead to a place in this app. */
export const openPublishedUrl = (url: string) => open(url, isPublishedAddress);

/** For payment and for the apps of other operators. */
export const openAppUrl = (url: string) => open(url, isAppAddress);

/** False for anything that `openAppUrl` would refuse. */
export const canOpenUrl = async (url: string) => isAppAddress(url) && Linking.canOpenURL(toAddress(url));

/** This app's page in the settings of the phone. */
export const openSettings = () => Linking.openSettings();

async function open(url: string, isAllowed: (url: string) => boolean) {
  if (!isAllowed(url)) throw new Error('This address may not be opened');
  await Linking.openURL(toAddress(url));
}

/** iOS 16 takes an address with a space in it for the name of a file. */
const toAddress = (url: string) => (url.startsWith('tel:') ? url.replace(/\s/g, '') : url);
