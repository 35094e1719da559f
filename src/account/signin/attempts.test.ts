import Toast from 'react-native-toast-message';

import * as operations from '@/core/session/authOperations';

import { BLANK_FORM, invitesOfLink, type AccountForm, type Attempt, type Outcome } from './accountForm';
import { loginByEmail, loginByPhone, requestLoginCode } from './loginFlow';
import { registerByEmail, registerByPhone, requestRegisterCode } from './registerFlow';

const SESSION = { access_token: 'token', refresh_token: 'renew' };
const SIGNED_IN = { user: { identities: [{}] }, session: SESSION };
const UNCONFIRMED = { user: { identities: [{}] }, session: null };
const TAKEN = { user: { identities: [] }, session: null };

/** What service and server answer, by the name of the request: an Error refuses. */
let answers: Record<string, unknown>;
let requests: string[];

const mockAuth = new Proxy({} as Record<string, (input: object) => Promise<object>>, {
  get: (_, name: string) => async (input: object) => {
    if (name === 'getSession') return { data: { session: SESSION }, error: null };
    requests.push(`${name} ${JSON.stringify(input)}`);
    const answer = answers[name] ?? SIGNED_IN;
    return answer instanceof Error ? { data: {}, error: answer } : { data: answer, error: null };
  },
});
jest.mock('@/core/session/authClient', () => ({
  getSupabase: () => ({ auth: mockAuth }),
  upcomingSupabase: async () => ({ auth: mockAuth }),
}));
jest.mock('@/core/session/anonId', () => ({ getAnonId: async () => 'installation' }));

beforeEach(() => {
  requests = [];
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  globalThis.fetch = jest.fn(async (url: string, init: RequestInit) => {
    const name = url.split('/').pop()!;
    requests.push(`${name} ${init.body as string}`);
    return new Response(
      JSON.stringify(answers[name] ?? { code: 0, success: true, data: { valid: true, ok: true } }),
    );
  }) as typeof fetch;
});

const PHONE = { phone: '13800000000', code: '123456', isAgreed: true };
const EMAIL = {
  mode: 'email',
  email: 'a@b.cn',
  password: 'secret',
  confirmation: 'secret',
  isAgreed: true,
} as const;
const INVITED = { createsAccount: true, registerInvite: '澄岚问道' };
const USED_UP = { code: 1, data: { reason: 'USED_UP' } };
const NO_SUCH_CODE = { code: 0, data: { valid: false, reason: 'NOT_FOUND' } };
const NO_SUCH_PHONE = new Error('Signups not allowed for otp');
const NO_SUCH_LOGIN = new Error('Invalid login credentials');

type Case = {
  attempt: Attempt;
  form: Partial<AccountForm>;
  answers?: Record<string, unknown>;
  outcome: Outcome;
  /** The requests in their order, each by its beginning. */
  asks: string[];
};

const REPORT = ['login-report'];
const cases: Record<string, Case> = {
  'sign-in: a known phone gets a code': {
    attempt: requestLoginCode,
    form: PHONE,
    outcome: { form: { isCodeSent: true, asksPointsInvite: false } },
    asks: ['signInWithOtp {"phone":"13800000000","options":{"shouldCreateUser":false}}'],
  },
  'sign-in: an unknown phone is asked for its invite': {
    attempt: requestLoginCode,
    form: PHONE,
    answers: { signInWithOtp: NO_SUCH_PHONE },
    outcome: {
      message: '该手机号尚未注册：请先填写下方「注册邀请码」（必填），再点一次获取验证码',
      form: { createsAccount: true, asksPointsInvite: true },
    },
    asks: ['signInWithOtp'],
  },
  'sign-in: no account without an invite': {
    attempt: requestLoginCode,
    form: { ...PHONE, createsAccount: true, registerInvite: ' ' },
    outcome: { message: '请输入注册邀请码（四个汉字，如「澄岚问道」）' },
    asks: [],
  },
  'sign-in: a valid invite sends the code that creates the account': {
    attempt: requestLoginCode,
    form: { ...PHONE, ...INVITED },
    outcome: { form: { isCodeSent: true } },
    asks: [
      'verify {"code":"澄岚问道"}',
      'signInWithOtp {"phone":"13800000000","options":{"shouldCreateUser":true}}',
    ],
  },
  'sign-in: codes too soon after each other': {
    attempt: requestLoginCode,
    form: PHONE,
    answers: {
      signInWithOtp: new Error('For security purposes, you can only request this after 43 seconds.'),
    },
    outcome: { message: '发送过于频繁，请稍后再试' },
    asks: ['signInWithOtp'],
  },
  'sign-in: nothing happens before the agreement': {
    attempt: loginByPhone,
    form: { ...PHONE, isAgreed: false },
    outcome: { message: '请先阅读并勾选同意《用户协议》和《隐私政策》' },
    asks: [],
  },
  'sign-in: a code that is wrong or has ended': {
    attempt: loginByPhone,
    form: PHONE,
    answers: { verifyOtp: new Error('Token has expired or is invalid') },
    outcome: { message: '验证码错误或已过期' },
    asks: ['verifyOtp'],
  },
  'sign-in: a new phone redeems its invite and binds its friend, hidden or not': {
    attempt: loginByPhone,
    form: { ...PHONE, ...INVITED, pointsInvite: ' zeri12 ' },
    outcome: { isSignedIn: true },
    asks: [
      'verifyOtp {"phone":"13800000000","token":"123456","type":"sms"}',
      'redeem {"code":"澄岚问道","email":"13800000000"}',
      'bind {"code":"ZERI12"}',
      ...REPORT,
    ],
  },
  'sign-in: an unknown e-mail, or a wrong password, is asked for an invite': {
    attempt: loginByEmail,
    form: EMAIL,
    answers: { signInWithPassword: NO_SUCH_LOGIN },
    outcome: {
      message: '该邮箱未注册或密码不正确；首次使用请填写下方注册邀请码，即可直接注册并登录',
      form: { createsAccount: true },
    },
    asks: ['signInWithPassword'],
  },
  'sign-in: a corrected password needs no invite': {
    attempt: loginByEmail,
    form: { ...EMAIL, ...INVITED },
    outcome: { isSignedIn: true },
    asks: ['signInWithPassword', ...REPORT],
  },
  'sign-in: a wrong password creates no second account': {
    attempt: loginByEmail,
    form: { ...EMAIL, ...INVITED },
    answers: { signInWithPassword: NO_SUCH_LOGIN, signUp: TAKEN },
    outcome: { message: '邮箱或密码不正确，请确认后重试' },
    asks: ['signInWithPassword', 'verify', 'signUp'],
  },
  'sign-in: a new e-mail account enters at once': {
    attempt: loginByEmail,
    form: { ...EMAIL, ...INVITED },
    answers: { signInWithPassword: NO_SUCH_LOGIN },
    outcome: { isSignedIn: true },
    asks: ['signInWithPassword', 'verify', 'signUp', 'redeem', ...REPORT],
  },
  'registration: ten digits are no number': {
    attempt: requestRegisterCode,
    form: { ...PHONE, phone: '1380000000' },
    outcome: { message: '请输入有效的手机号' },
    asks: [],
  },
  "registration: a friend's code with a slip in it": {
    attempt: requestRegisterCode,
    form: { ...PHONE, pointsInvite: 'zeri1234' },
    answers: { verify: NO_SUCH_CODE },
    outcome: { message: '邀请码不存在，请检查是否输入有误（区分简繁体与空格）' },
    asks: ['verify'],
  },
  'registration: an official code that is used up': {
    attempt: requestRegisterCode,
    form: { ...PHONE, ...INVITED },
    answers: { verify: USED_UP },
    outcome: { message: '该邀请码的 10 个注册名额已用完，请使用其他邀请码' },
    asks: ['verify'],
  },
  'registration: the invite was emptied after the code had been sent': {
    attempt: registerByPhone,
    form: PHONE,
    outcome: { message: '请输入注册邀请码（四个汉字，如「澄岚问道」）' },
    asks: [],
  },
  'registration: by phone': {
    attempt: registerByPhone,
    form: { ...PHONE, ...INVITED },
    outcome: { isSignedIn: true },
    asks: ['verifyOtp', 'redeem', ...REPORT],
  },
  'registration: two different passwords': {
    attempt: registerByEmail,
    form: { ...EMAIL, ...INVITED, confirmation: 'secrets' },
    outcome: { message: '两次输入的密码不一致' },
    asks: [],
  },
  'registration: the e-mail address must be confirmed first': {
    attempt: registerByEmail,
    form: { ...EMAIL, ...INVITED },
    answers: { signUp: UNCONFIRMED },
    outcome: { message: '注册成功，请查看邮箱完成验证', isDone: true },
    asks: ['verify', 'signUp'],
  },
};

test.each(Object.entries(cases))('%s', async (_, { attempt, form, outcome, asks, ...given }) => {
  answers = given.answers ?? {};
  expect(await attempt({ ...BLANK_FORM, ...form }, operations)).toEqual(outcome);
  // Nobody waits for the record of the login.
  await new Promise((done) => setTimeout(done));
  expect(requests).toEqual(
    asks.map((start) => expect.stringMatching(`^${start.replace(/[{}[\]]/g, '\\$&')}`)),
  );
});

test('a link brings invite codes under any of their names', () => {
  expect(invitesOfLink({ regInvite: ' ', code: [' 澄岚问道 ', 'x'], blessingCode: 'ZERI12' })).toEqual({
    registerInvite: '澄岚问道',
    pointsInvite: 'ZERI12',
  });
});
