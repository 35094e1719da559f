import * as Device from 'expo-device';

import { currentToken, postForReply } from '../accountRequests';

/** Enters this device in the account's login record. */
export async function reportLogin(): Promise<void> {
  try {
    const token = await currentToken();
    if (!token) return;
    const report = { device: Device.deviceName || 'Android设备', platform: 'android' };
    await postForReply('/safety/login-report', report, token);
  } catch {
    // The user is in; a line missing in the record is no reason to disturb them.
  }
}
