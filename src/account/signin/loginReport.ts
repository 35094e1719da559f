import * as Device from 'expo-device';

import { callServer } from '@/core/requests/callServer';
import { getAnonId } from '@/core/session/anonId';

import { currentToken } from '../accountRequests';

/** Enters this device in the account's login record. */
export async function reportLogin(): Promise<void> {
  try {
    const session = await currentToken();
    if (!session) return;
    await callServer('safety/login-report', {
      session,
      // By this the service tells devices of one name apart.
      headers: { 'x-anon-id': await getAnonId() },
      body: { device: Device.deviceName || 'Android设备', platform: 'android' },
    });
  } catch {
    // The user is in; a line missing in the record is no reason to disturb them.
  }
}
