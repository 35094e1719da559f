import { Camera } from 'expo-camera';

/** Asks the user once; the system remembers the answer. */
export async function mayUseCamera(): Promise<boolean> {
  const { granted } = await Camera.getCameraPermissionsAsync();
  return granted || (await Camera.requestCameraPermissionsAsync()).granted;
}
