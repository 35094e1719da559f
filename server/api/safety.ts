import type { Area } from '../core/area';

export type LoginLog = { device: string; platform: string };

export default {
  'POST /login-report'({ mine, body: { device, platform } }) {
    const login = { device: String(device).slice(0, 100), platform: String(platform).slice(0, 20) };
    mine.many<LoginLog>('logins').put(login);
  },
} satisfies Area;
