import { fullVisit } from '@/store/report/fixtures/fullVisit';

import {
  constitutionOf,
  customerBazi,
  personFactsOf,
  draftCustomer,
  finalizeCustomer,
  type VirozaCustomer,
} from './customer';
import { withoutEndedGrant } from './endedGrant';
import type { InnateProfile } from './phoneArchive';

const customerWith = (fields: Partial<VirozaCustomer>): VirozaCustomer => ({ ...draftCustomer(), ...fields });

const archive: InnateProfile = {
  available: true,
  birthTimeUsed: '',
  pillars: ['甲子', '丙寅', '戊辰', '壬子'].map((ganZhi) => ({ label: '', ganZhi, shishen: '' })),
  dayMaster: '戊',
  dayElement: '土',
  dayYinYang: '阳',
  strength: '中和',
  xiYong: [],
  ji: [],
  dominant: '水',
  weakest: '',
  energy: [
    { element: '水', value: 40 },
    { element: '土', value: 30 },
    { element: '木', value: 30 },
  ],
  innate: null,
  current: null,
  comparison: { relation: '', text: '' },
  impact: [],
  advice: [],
  note: '',
};

test('a chart is reckoned no further than the birth is known', () => {
  const timeless = customerBazi(customerWith({ birthTimeKnown: false }));
  expect(timeless.pillars.hour.label).toBe('甲午');
  expect(timeless.constitutionNote).toMatch(/^出生时刻未提供/);

  const unborn = customerWith({ birth: '' });
  expect(customerBazi(unborn)).toMatchObject({ dayMaster: '—', constitution: '未提供' });
  expect(finalizeCustomer(unborn)).toBe(unborn);
  expect(finalizeCustomer(draftCustomer()).constitution).toBe('湿热质倾向');
});

test('the chart of an authorised archive wins, if it is one', () => {
  const chart = customerBazi(customerWith({ birth: '', innate: archive }));
  expect(chart).toMatchObject({
    dayMaster: '戊',
    elements: { 木: 30, 火: 0, 土: 30, 金: 0, 水: 40 },
    dominant: '水',
    weakest: '土',
    shichenBranch: '子',
    advice: '命盘直接取其授权档案，镜面不重算；调养按报告六大层面执行。',
  });
  const broken = { ...archive, pillars: archive.pillars.slice(1) };
  expect(customerBazi(customerWith({ innate: broken })).dayMaster).toBe('辛');
});

test('what a visit has found holds before birth and archive', () => {
  const { report } = fullVisit;
  const visited = { reports: [report] };
  expect(constitutionOf(customerWith(visited))).toBe(report.inquiry!.constitution);
  expect(constitutionOf(customerWith({ ...visited, constitution: '木君·灵均' }))).toBe(
    report.inquiry!.constitution,
  );
  expect(constitutionOf(customerWith({ constitution: '木君·灵均' }))).toBe('木君·灵均');
  expect(constitutionOf(customerWith({}))).toBe('待辨证');
});

test('what was read of a customer goes with their grant, and what staff had entered comes back', () => {
  const entered = personFactsOf(customerWith({ birthPlace: '浙江省 杭州市' }));
  const granted = customerWith({
    name: '沈知微',
    birth: '1988-09-12T00:00:00Z',
    currentPlace: '上海市',
    weight: 52,
    entered,
    constitution: '木君·灵均',
    innate: archive,
    archiveHistory: [],
    authExpireAt: 9,
  });
  expect(withoutEndedGrant(granted, 8)).toBe(granted);
  const { innate, archiveHistory, entered: _, ...kept } = granted;
  const closed = withoutEndedGrant(granted, 9);
  expect(closed).toEqual({ ...kept, ...entered, constitution: '湿热质倾向' });
  expect(withoutEndedGrant(closed, 10)).toBe(closed);
  // Of older records nobody knows what staff had entered.
  const older = {
    ...granted,
    entered: undefined,
    archiveHistory: undefined,
    identityNote: '资料来自澄岚 APP 授权',
  };
  expect(withoutEndedGrant(older, 9)).toMatchObject({ name: '沈知微', birth: '', currentPlace: undefined });
});
