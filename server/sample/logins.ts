/*
 * Starts a session for each device and records the device with its logins, then notes a new
 * password and the change as an operation. The session comes first, because device and logins both
 * carry its id.
 */
import { daysAgo, type Sample } from '../household/household';
import { devicesIn, loginsIn } from '../safety/loginDevices';
import { noteNewPassword, noteOperation, safetyOf } from '../safety/safetyRecords';
import { SAMPLE_USER } from '../sampleUser';

/** Where she is signed in, and a login at night that nobody in the household remembers. */
const DEVICES = [
  { name: '知夏的手机', place: '浙江 杭州', days: [40, 5, 1], at: '07:42', isFirst: true },
  { name: '客厅平板', place: '浙江 杭州', days: [21, 3], at: '20:15', isFirst: false },
  { name: 'Windows 电脑', place: '广西 南宁', days: [2], at: '03:26', isFirst: false },
];

const fill: Sample = ({ records, sessions, userId }) => {
  const safety = safetyOf(records, userId);
  // The days of a device run from earliest to latest: the first dates its record, the last becomes
  // lastLoginAt. For the phone these are 40 days and 1 day ago. All logins of a device share one
  // session.
  for (const { name, place, days, at, isFirst } of DEVICES) {
    const { access_token } = sessions.start(userId);
    const { sessionId } = sessions.readAccessToken(access_token)!;
    const device = { name, place, isFirst, sessionId, installation: name, isBrowser: name.includes('电脑') };
    const { id: deviceId } = devicesIn(safety).put(
      { ...device, lastLoginAt: daysAgo(days.at(-1)!, at) },
      { at: daysAgo(days[0], at) },
    );
    for (const day of days) {
      loginsIn(safety).put({ device: name, deviceId, sessionId, place }, { at: daysAgo(day, at) });
    }
  }
  noteNewPassword(safety, SAMPLE_USER.password);
  noteOperation(safety, '修改密码', '其他设备已退出登录');
};

export default fill;
