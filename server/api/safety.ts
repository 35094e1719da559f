/*
 * Serves the account safety pages: the safety score, phone and password changes, account
 * cancellation, signed-in devices and logs, privacy choices, and export and erasure of personal
 * data. Each handler takes a Call and reaches the user's records through the small helpers at the
 * top. A new phone number or password has to pass checkOwner or checkPassword before it is stored;
 * afterwards the operation log gets an entry and the user gets a message. Handlers go on after a
 * bare refuse(...) as if that point were never reached, so they depend on it ending the request.
 */
import type { SensitiveUse } from '@/core/consent/agreed';
import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { textOf } from '@/core/requests/replyFields';
import type { AiDataUse } from '@/safety/privacy/privacyChoices';
import { messageWords } from '../accounts/messageWords';
import { hashPassword } from '../core/passwords';
import { countAttempts } from '../accounts/attempts';
import { maskedPhone, phoneIn } from '../accounts/credentials';
import { openProofs } from '../accounts/proofs';
import { readersOf } from '../authorization/grants';
import { chooseView } from '../archive/sharedParts';
import type { Area, Call } from '../core/area';
import { inTurns } from '../core/inTurns';
import { refuse } from '../core/refuse';
import { aiDataUseOf } from '../model/archiveUse';
import { placesFor } from '../regions/placesFor';
import { askToCancel, cancellationOf, withdrawCancellation } from '../safety/cancellation';
import { eraseData } from '../ownData/eraseData';
import { keepTies } from '../people/keepTies';
import { rewardInvitation } from '../points/inviter';
import { exportData, isExportFormat } from '../ownData/exportData';
import { exportOf, keepExport } from '../ownData/exports';
import { withWritten } from '../safety/withWritten';
import { noteLogin, recentLogins, reportLogin, signedInDevices, signOutDevice } from '../safety/loginDevices';
import { tellOfNewPassword, tellOfSafety } from '../safety/tellOfSafety';
import { safetyScore } from '../safety/overview';
import {
  latestOperations,
  localTime,
  noteNewPassword,
  noteOperation,
  passwordFacts,
  safetyOf,
} from '../safety/safetyRecords';

const proofsOf = ({ records, journal, accounts }: Call) => openProofs({ records, journal, accounts });
const safetyIn = ({ records, userId }: Call) => safetyOf(records, userId);
const hardwareOf = ({ mine }: Call) => mine.many<Omit<DeviceRecord, 'id'>>('devices').list();

/** The app shows what is said of an action that went well, where there is something to say. */
const done = (message?: string) => Response.json({ code: 0, success: true, message });

/**
 * A missing or empty location stays as it is, because && stops before told is called. The logins
 * themselves are not changed: each comes back as a new object.
 */
const withPlaces = <T extends { location?: string }>(logins: T[], told: (place: string) => string): T[] =>
  logins.map((login) => ({ ...login, location: login.location && told(login.location) }));

/** Each is as large as all files of its user, and takes the place of the one before. */
const exportsInTurn = inTurns({ placesEach: 1, mostEach: 3 });

/**
 * Ten minutes (10 × 60,000 = 600,000 ms): how old the current login may be when its user asks to
 * cancel the account.
 */
const FRESH_LOGIN_MS = 10 * 60_000;

/**
 * Counted by session in checkPassword, so a password change and a phone change draw on the same
 * tries. It stands outside the handlers because the count has to outlast a single request.
 */
const passwordAttempts = countAttempts({ most: 10, forgetAfterMs: 10 * 60_000 });

/**
 * The attempt is taken before the password is looked at and given back only after it proved right,
 * so wrong ones add up. Taking it first also counts requests that arrive while byPassword is still
 * awaited.
 */
async function checkPassword({ accounts, sessionId }: Call, email: string, password: string) {
  if (!passwordAttempts.take(sessionId)) refuse(429, '尝试次数过多，请 10 分钟后再试');
  if (!(await accounts.byPassword(email, password))) refuse(403, '当前密码不正确');
  passwordAttempts.giveBack(sessionId);
}

/** Whoever found an open session does not get the account with it: its password counts, or its phone where it has none. */
async function checkOwner(call: Call) {
  const { email, phone } = call.accounts.byId(call.userId)!;
  // An account with an email is taken to have a password, so the email decides which proof is
  // asked for.
  if (email) return checkPassword(call, email, textOf(call.body.password));
  // The code is checked against the stored number, not against one from the body. An account with
  // neither email nor phone ends up refused, as isTheirs is then false.
  const isTheirs = !!phone && proofsOf(call).isCode(phone, textOf(call.body.currentCode));
  if (!isTheirs) refuse(403, '原手机号的验证码错误或已过期');
}

export default {
  'POST /login-report': (call) => noteLogin(call, textOf(call.body.device)),

  'GET /overview'(call) {
    const account = call.accounts.byId(call.userId)!;
    const devices = signedInDevices(call);
    // Undefined if no device is marked as current; then no login with a device id is left out of
    // the alerts on that ground.
    const here = devices.find(({ is_current }) => is_current)?.id;
    // All three conditions must hold for an alert. Of three untrusted logins, one from this device
    // and one already reported, a single alert remains.
    const alerts = recentLogins(safetyIn(call)).filter(
      ({ deviceId, is_trusted, status }) => !is_trusted && deviceId !== here && status !== 'reported',
    );
    // The score counts logins only, while deviceCount adds the hardware: two signed-in devices and
    // one ring give a deviceCount of 3 and a loginDeviceCount of 2.
    return {
      ...safetyScore({
        strength: passwordFacts(safetyIn(call)).read()?.strength,
        hasPhone: !!account.phone,
        hasUnverifiedEmail: !!account.email && !account.confirmed_at,
        logins: devices.length,
        alerts: alerts.length,
      }),
      deviceCount: devices.length + hardwareOf(call).length,
      loginDeviceCount: devices.length,
      alertCount: alerts.length,
    };
  },

  'GET /account'(call) {
    const { phone, email, confirmed_at } = call.accounts.byId(call.userId)!;
    // Nothing may have been noted of the password yet; the empty object then leaves both fields
    // undefined instead of failing.
    const { strength, changedAt } = passwordFacts(safetyIn(call)).read() ?? {};
    const cancellation = cancellationOf(call.records, call.userId);
    return {
      phoneBound: !!phone,
      phone: phone ? maskedPhone(phone) : '',
      emailBound: !!email,
      email: email ?? '',
      emailVerified: !!email && !!confirmed_at,
      passwordStrength: strength,
      passwordChangedAt: changedAt && localTime(changedAt),
      cancelRequest: cancellation ? { effectiveAt: localTime(cancellation.effectiveAt) } : null,
    };
  },

  /** Without a number it goes to the one that the account has. */
  async 'POST /phone/code'(call) {
    // The default steps in for undefined only: a phone sent as null or as an empty string is not
    // replaced by the account's number.
    const { phone: asked = call.accounts.byId(call.userId)?.phone } = call.body;
    const phone = phoneIn(asked) ?? refuse(400, '请填写正确的手机号');
    const proofs = proofsOf(call);
    // Asked before anything is sent, so a request within the waiting time causes no message.
    if (proofs.secondsToWait('code', phone)) refuse(429, '发送过于频繁，请稍后再试');
    proofs.sendCode(phone, await messageWords(call.header));
  },

  /** A number becomes the account's own once its code has come back. */
  async 'PUT /phone'(call) {
    const { accounts, userId, body } = call;
    const phone = phoneIn(body.phone) ?? refuse(400, '请填写正确的手机号');
    // Two proofs are needed: this one for the account as it stands, and the code below for the new
    // number. If this one fails, takeCode is not reached and the code for the new number is left
    // alone.
    await checkOwner(call);
    if (!proofsOf(call).takeCode(phone, textOf(body.code))) refuse(403, '验证码错误或已过期');
    // Looked up only after the code has matched, so that only someone who received it learns
    // whether the number has an account. The user's own present number passes, since holder then
    // equals userId.
    const holder = accounts.byPhone(phone)?.id;
    if (holder && holder !== userId) refuse(409, '这个手机号已有澄岚账号，请换一个号码');
    accounts.setPhone(userId, phone);
    rewardInvitation(call);
    noteOperation(safetyIn(call), '更换手机号', maskedPhone(phone));
    tellOfSafety(call.mine, '手机号已更换', '以后请用新手机号登录。如果不是您本人操作，请马上联系客服。');
  },

  async 'POST /change-password'(call) {
    const { accounts, userId, body } = call;
    const email = accounts.byId(userId)?.email;
    if (!email) return refuse(400, '当前账号用手机验证码登录，没有密码可修改');
    const password = textOf(body.newPassword);
    // Both ends are allowed: 6 and 72 pass, 5 and 73 do not. Standing before checkPassword, this
    // spares the user an attempt when only the new password is unfit.
    if (password.length < 6 || password.length > 72) refuse(400, '新密码长度应为 6 到 72 位');
    await checkPassword(call, email, textOf(body.currentPassword));
    accounts.setPassword(userId, await hashPassword(password));
    // Comes after the new password is stored, and before the log entry which states that the other
    // devices are signed out.
    call.sessions.endOthers();
    noteNewPassword(safetyIn(call), password);
    noteOperation(safetyIn(call), '修改密码', '其他设备已退出登录');
    tellOfNewPassword(call.mine);
  },

  'POST /account/cancel'({ accounts, records, mine, sessions, userId }) {
    // The app asks for the password by a new login: a stolen old one shall not do.
    const { startedAt = 0 } = sessions.list().find(({ isCurrent }) => isCurrent) ?? {};
    // An account without an email has no password to enter again, so the age of its login is not
    // looked at. Where no current session is found, startedAt is 0 and counts as too old. A login
    // of 9 minutes ago passes, one of 11 minutes ago gets 403.
    const hasPassword = !!accounts.byId(userId)?.email;
    if (hasPassword && startedAt < Date.now() - FRESH_LOGIN_MS) refuse(403, '请输入登录密码以验证身份');
    askToCancel(records, userId);
    // Somebody else may hold a lost phone, while its owner goes on with a new one.
    tellOfSafety(mine, '账号注销', '账号进入 7 天注销冷静期，期间可随时撤回；冷静期内登录将自动取消注销');
  },
  'POST /account/cancel/withdraw': ({ records, userId }) =>
    withdrawCancellation(records, userId) ? null : refuse(409, '当前没有进行中的注销申请'),

  'GET /devices': async (call) => withPlaces(signedInDevices(call), await placesFor(call)),
  'DELETE /devices/:id': (call) =>
    noteOperation(safetyIn(call), '退出登录设备', signOutDevice(call, call.params.id)),

  'GET /hardware': (call) =>
    hardwareOf(call).map(({ id, name, model, category, status, battery, created_at }) => ({
      id,
      name,
      model,
      category: /^yaoheng-r/i.test(model ?? '') ? 'ring' : category,
      status,
      battery,
      created_at: localTime(created_at),
    })),

  'GET /login-logs': async (call) => withPlaces(recentLogins(safetyIn(call)), await placesFor(call)),
  'POST /login-logs/:id/report': (call) =>
    noteOperation(safetyIn(call), '举报陌生登录', reportLogin(call, call.params.id)),

  'GET /operation-logs': (call) =>
    latestOperations(safetyIn(call)).map(({ id, action, detail, created_at }) => ({
      id,
      action,
      detail,
      created_at: localTime(created_at),
    })),

  'GET /privacy'(call) {
    // These defaults hold for a user who has not chosen yet. aiDataUse is missing here because the
    // answer takes it from aiDataUseOf.
    const {
      wearableSync = true,
      familyView = 'self',
      healthUse = null,
      photoUse = null,
    } = privacyOf(call).read() ?? {};
    const file = exportOf(call.records, call.userId);
    return {
      wearableSync,
      aiDataUse: aiDataUseOf(call.mine),
      familyView,
      // Null as long as nobody was asked.
      healthUse,
      photoUse,
      // They read whatever the family may see.
      readers: [...new Set(readersOf(call.mine).map(({ grantee_name }) => grantee_name))],
      exportTask: file && {
        status: 'completed',
        created_at: localTime(file.updated_at),
        url: call.uploads.addressOf(file.file, { origin: call.origin, name: file.name }),
      },
      // What is asked to be deleted is gone by the time of the answer.
      deleteRequest: null,
    };
  },

  'PUT /privacy'(call) {
    // One option for each request: the first entry is the choice, and a second one leads to 400.
    // An empty body leaves name undefined, which matches no choice. Values are compared without
    // conversion, so the string 'true' is refused where true is accepted.
    const [[name, value] = [], ...others] = Object.entries(call.body);
    const choice = CHOICES.find((one) => one.name === name);
    if (!choice || others.length || !choice.values.includes(value)) return refuse(400, '没有这个选项');
    // The family view has its own way in through chooseView; the other choices are merged and
    // leave their neighbours as they were. The cast holds because the value was found among
    // choice.values above.
    if (choice.name === 'familyView') chooseView(call.mine, value as Privacy['familyView']);
    else privacyOf(call).merge({ [choice.name]: value });
    noteOperation(safetyIn(call), '修改隐私设置', choice.label);
  },

  async 'POST /export-data'(call) {
    const { uploads, userId, body } = call;
    if (!isExportFormat(body.format)) return refuse(400, '请选择导出格式');
    const { format } = body;
    // Making the export and keeping it are one task, so both fall into the same turn. The await
    // holds back the log entry and the message, and a failed export leaves neither.
    await exportsInTurn(async () =>
      keepExport(call, userId, await exportData(withWritten(call), format, uploads)),
    );
    noteOperation(safetyIn(call), '导出个人数据', body.format.toUpperCase());
    tellOfSafety(call.mine, '个人数据已导出', '您的数据已导出，可在「数据与隐私」中下载，24 小时内有效。');
    return done('数据已导出，可在本页下载，24 小时内有效');
  },

  async 'POST /delete-data'(call) {
    // Preferences and ties must be picked up before eraseData runs, since they are put back from
    // here afterwards. keepTies returns the function that restores what it gathered.
    const preferences = call.mine.one('preferences').read();
    const tieAgain = keepTies(call);
    await eraseData(call, call.userId);
    tieAgain();
    // They say how the app looks and speaks, not who its user is.
    if (preferences) call.mine.one('preferences').write(preferences);
    // Written after the erasure, as is the message below; written earlier, they could go with the
    // rest.
    noteOperation(safetyIn(call), '删除所有数据');
    tellOfSafety(
      call.mine,
      '数据已删除',
      '您的生命档案、健康记录、福气等数据已全部删除。家人关系和预警接收人仍保留。',
    );
    // What a browser still holds of pictures and files goes, too.
    const reply = done('您的数据已全部删除');
    // The inner quotes belong to the header's syntax, and browsers ignore the directive without
    // them. Only the cache is named, so cookies and local storage stay.
    reply.headers.set('clear-site-data', '"cache"');
    return reply;
  },
} satisfies Area;

type Privacy = {
  wearableSync: boolean;
  aiDataUse: AiDataUse;
  familyView: 'self' | 'spouse' | 'all';
} & Record<SensitiveUse, boolean>;
/**
 * Partial, because merge stores one choice at a time: a reader has to bring a default for each
 * field.
 */
const privacyOf = ({ mine }: Call) => mine.one<Partial<Privacy>>('privacy');

/**
 * What PUT /privacy accepts: a field of Privacy without an entry here cannot be set by it. The
 * label goes into the operation log. Since values is unknown[], the compiler does not compare it
 * with the types in Privacy, and both must be kept in step by hand.
 */
const CHOICES: { name: keyof Privacy; label: string; values: unknown[] }[] = [
  { name: 'wearableSync', label: '可穿戴设备数据同步', values: [true, false] },
  { name: 'aiDataUse', label: 'AI 辨证数据使用', values: ['anonymous', 'current_only'] },
  { name: 'familyView', label: '家庭成员数据权限', values: ['self', 'spouse', 'all'] },
  { name: 'healthUse', label: '健康信息', values: [true, false] },
  { name: 'photoUse', label: '面部和舌部照片', values: [true, false] },
];
