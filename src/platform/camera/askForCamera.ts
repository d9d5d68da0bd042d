import { Camera } from 'expo-camera';
import { PermissionsAndroid, Platform } from 'react-native';
import type { PermissionRationale } from '../devicePermissions';

/** Whether the app may use the camera, without asking for it. */
export const isCameraAllowed = async () => (await Camera.getCameraPermissionsAsync()).granted;

/** The phone asks the traveller where it still can. Android pauses the app meanwhile, even when it shows no question. */
export async function askForCamera(rationale: PermissionRationale) {
  if (Platform.OS === 'ios') return (await Camera.requestCameraPermissionsAsync()).granted;
  return (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale)) === 'granted';
}
