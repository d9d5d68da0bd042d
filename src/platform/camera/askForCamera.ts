import { Camera } from 'expo-camera';
import { PermissionsAndroid, Platform } from 'react-native';
import type { PermissionRationale } from '../devicePermissions';

/** Whether the app may use the camera. The phone asks the traveller where it still can. */
export async function askForCamera(rationale: PermissionRationale) {
  if (Platform.OS === 'android') {
    return (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale)) === 'granted';
  }
  const { status, granted } = await Camera.getCameraPermissionsAsync();
  return status === 'undetermined' ? (await Camera.requestCameraPermissionsAsync()).granted : granted;
}
