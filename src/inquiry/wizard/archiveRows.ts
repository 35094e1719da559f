/*
 * Turns the profile into the rows of the confirmation step, each with a label, a detail text and
 * whether it counts as done. Before there is a profile, `unreadRows` gives the same labels without
 * claiming that anything is missing. Three of the six rows depend on birth info, the others on
 * their own part of the profile. Both functions only compute; the moment for the age is passed in
 * by the caller.
 */
import { ageAt } from '@/almanac/age';
import { zh } from '@/i18n/zh';
import { codeWithTitle } from '@/persona/typeCaption';

import type { InquiryContext } from '../context/inquiryContext';

type Row = { label: string; detail?: string; done: boolean };

/**
 * The order of the entries is the order of the unread rows and must match the list in
 * `archiveRows`. The labels also serve as React keys, so matching texts let a row keep its place
 * when the archive arrives.
 */
const LABELS = zh({
  chart: '命理八字（出生时间推算）',
  energy: '先天五行能量',
  temperament: '五行气质',
  genes: '基因数据',
  family: '家族病史',
  basics: '基础健康档案',
});
const NO_BIRTH = zh('未填写出生时间（必填）');
const UNTOLD = zh('未填写');

type Profile = InquiryContext['profile'];

/** The same lines before the archive is there: nothing can be said to be missing from it yet. */
export const unreadRows = (detail?: string): Row[] =>
  Object.values(LABELS).map((label) => ({ label, done: false, detail }));

/** What the archive holds of somebody's birth and family. */
export function archiveRows(
  { profile }: InquiryContext,
  { openedAt, t }: { openedAt: number; t: (text: string) => string },
): Row[] {
  const { birthInfo, bazi, wuxing, persona, genetic, familyHistory } = profile;
  const isBorn = !!birthInfo;
  // Pillars and energy count only together with birth info. If the profile carries them without
  // it, the hint that birth time is required is shown instead.
  const ofBirth = (text: string | undefined) => (isBorn && text) || t(NO_BIRTH);
  const pillars = bazi?.pillars.map(({ label, ganZhi }) => `${t(label)} ${t(ganZhi)}`).join(' ｜ ');
  const energy = wuxing?.radar.map(({ element, value }) => `${t(element)} ${value}%`).join('  ');
  return [
    { label: LABELS.chart, done: isBorn, detail: ofBirth(pillars) },
    { label: LABELS.energy, done: isBorn, detail: ofBirth(energy) },
    {
      label: LABELS.temperament,
      done: !!persona,
      detail: persona ? codeWithTitle(t, persona) : t('待首次辨证判定'),
    },
    {
      label: LABELS.genes,
      done: !!genetic,
      detail: genetic
        ? [genetic.geneType, genetic.riskScore, genetic.traits]
            .flatMap((text) => (text ? t(String(text)) : []))
            .join(' ｜ ')
        : t(UNTOLD),
    },
    { label: LABELS.family, done: !!familyHistory, detail: familyText(familyHistory, t) },
    {
      label: LABELS.basics,
      done: isBorn,
      detail: birthInfo ? basicsText(birthInfo, openedAt, t) : t(UNTOLD),
    },
  ];
}

function familyText(family: Profile['familyHistory'], t: (text: string) => string): string {
  if (!family) return t(UNTOLD);
  // With a relation the entry becomes, for example, "父亲·高血压"; without one the illness stands
  // alone.
  const illnesses = (family.diseases ?? []).map(({ relation, name }) =>
    relation ? `${t(relation)}·${t(name)}` : t(name),
  );
  // An empty list joins to an empty string, which is falsy, so the flag then decides between an
  // illness without details and none at all.
  return illnesses.join(t('、')) || t(family.hasFamilyDisease ? '有家族病史，暂无明细' : '无家族病史');
}

function basicsText(
  { date, gender }: NonNullable<Profile['birthInfo']>,
  openedAt: number,
  t: (text: string) => string,
): string {
  // The age is taken at the opening of the screen, not at each render. If `ageAt` gives none, 0 is
  // used.
  const age = ageAt(date, new Date(openedAt)) ?? 0;
  const years = `${age}${t('岁')}`;
  return gender ? `${t(gender === 'M' ? '男' : '女')} · ${years} ｜ ${t('年龄/性别已同步')}` : years;
}
