import { StyleSheet } from 'react-native';

import type { IconName } from '@/core/screen/Icon';
import { TYPE } from '@/core/theme/type';
import { zh } from '@/i18n/zh';

import type { ZodererPostKind } from '../feed/feedRecords';

/** The community's own colours, warm amber on cream, whatever theme the app wears. */
export const QC = {
  bg: '#FFF6EC',
  card: 'rgba(255,255,255,0.82)',
  cardSolid: '#FFFFFF',
  text: '#4A3320',
  sub: '#7A674E',
  muted: '#9D8C74',
  accent: '#E8862E',
  accentSoft: 'rgba(232,134,46,0.12)',
  /** Below white words. */
  accentFill: '#C2540C',
  /** For words, as are `sub`, `danger` and `success`; `accent` and `muted` are for icons and edges. */
  accentDeep: '#9A4E10',
  gold: '#C9A96E',
  line: 'rgba(232,134,46,0.18)',
  danger: '#C2432F',
  success: '#2F7A4A',
  /** The light at the head of a page and of a card, and where it ends. */
  dawn: '#FFE9CF',
  paper: '#F6EFE3',
  /** Behind what stands back: a notice, a choice not taken, a picture that is still to come. */
  wash: 'rgba(74,51,32,0.06)',
  chip: 'rgba(255,255,255,0.6)',
  quiet: '#F0EDEA',
  alarm: '#FFF1ED',
  leaf: 'rgba(62,142,90,0.12)',
} as const;

/** The sky over a member's page. */
export const QC_SKIES = {
  day: ['#FFD9AE', '#F4C4A8', '#DCC3E8'],
  night: ['#4A3120', '#472A24', '#372A45'],
} as const;

/** What is one's own, and the way to somebody. */
export const TO_VIOLET = [QC.accentFill, '#5B3FD4'] as const;

/** They lie over pictures, below words and marks. */
export const PICTURE_SHADES = {
  none: 'rgba(40,24,12,0)',
  light: 'rgba(40,24,12,0.35)',
  deep: 'rgba(40,24,12,0.6)',
  deepest: 'rgba(40,24,12,0.9)',
  /** In place of a film's picture. */
  film: '#2A2438',
};

export type FeedColors = Record<keyof typeof QC, string>;

/** The same by the light of a lamp. */
export const QC_AT_NIGHT: FeedColors = {
  bg: '#15100C',
  card: 'rgba(255,236,214,0.07)',
  cardSolid: '#241B14',
  text: '#F7EADB',
  sub: '#C2AD95',
  muted: '#8F7D69',
  accent: '#F09A4E',
  accentSoft: 'rgba(240,154,78,0.16)',
  accentFill: '#B04E0E',
  accentDeep: '#F7BC86',
  gold: '#D9BE86',
  line: 'rgba(240,154,78,0.2)',
  danger: '#F59185',
  success: '#7CCB8C',
  dawn: '#33241A',
  paper: '#1E1712',
  wash: 'rgba(255,236,214,0.08)',
  chip: 'rgba(255,236,214,0.07)',
  quiet: '#33291F',
  alarm: '#3A1F19',
  leaf: 'rgba(124,203,140,0.14)',
};

const ROW = { flexDirection: 'row', alignItems: 'center' } as const;
const WRAP = { flexDirection: 'row', flexWrap: 'wrap', gap: 6 } as const;

const hairline = (colors: FeedColors) => ({
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: colors.line,
});

/** What the community's pages are made of, in its colours by day or by night. */
export const qcStylesIn = (colors: FeedColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.bg },
    header: { ...ROW, justifyContent: 'space-between', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
    headerTitle: { fontSize: TYPE.title, fontWeight: '700', color: colors.text, letterSpacing: 0.5 },
    headerSub: { fontSize: TYPE.note, color: colors.sub },
    iconBtn: {
      ...hairline(colors),
      width: 38,
      height: 38,
      borderRadius: 19,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.card,
    },
    tabRow: { ...ROW, gap: 6 },
    tabItem: {
      ...hairline(colors),
      paddingHorizontal: 14,
      paddingVertical: 7,
      borderRadius: 18,
      backgroundColor: colors.chip,
    },
    tabItemActive: { backgroundColor: colors.accentFill, borderColor: colors.accentFill },
    tabText: { fontSize: TYPE.detail, color: colors.sub },
    tabTextActive: { color: '#FFFFFF', fontWeight: '600' },
    card: {
      ...hairline(colors),
      marginBottom: 12,
      padding: 14,
      borderRadius: 16,
      backgroundColor: colors.card,
    },
    cardHead: { ...ROW, gap: 10, marginBottom: 8 },
    avatar: {
      width: 40,
      height: 40,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentSoft,
    },
    avatarText: { fontSize: TYPE.reading, fontWeight: '600', color: colors.accentDeep },
    nickname: { fontSize: TYPE.body, fontWeight: '600', color: colors.text },
    metaRow: { ...ROW, gap: 6 },
    metaText: { fontSize: TYPE.mark, color: colors.sub },
    content: { fontSize: TYPE.reading, lineHeight: 23, color: colors.text },
    imageGrid: WRAP,
    image: { width: 100, height: 100, borderRadius: 10, backgroundColor: colors.wash },
    tagRow: WRAP,
    tag: {
      overflow: 'hidden',
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: 10,
      fontSize: TYPE.mark,
      color: colors.accentDeep,
      backgroundColor: colors.accentSoft,
    },
    actionRow: {
      ...ROW,
      marginTop: 10,
      paddingTop: 10,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.line,
    },
    actionBtn: { ...ROW, gap: 5, marginEnd: 18 },
    actionText: { fontSize: TYPE.note, color: colors.sub },
    actionTextActive: { color: colors.accentDeep, fontWeight: '600' },
    composerBar: {
      ...ROW,
      ...hairline(colors),
      position: 'absolute',
      left: 12,
      right: 12,
      bottom: 64,
      gap: 10,
      paddingHorizontal: 14,
      paddingVertical: 8,
      borderRadius: 26,
      backgroundColor: colors.cardSolid,
      boxShadow: '0 6px 18px rgba(184, 95, 20, 0.14)',
    },
    composerInput: { flex: 1, fontSize: TYPE.body, color: colors.text },
    composerBtn: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: 22,
      backgroundColor: colors.accentFill,
    },
    composerBtnText: { fontSize: TYPE.detail, fontWeight: '600', color: '#FFFFFF' },
    storyFab: {
      width: 34,
      height: 34,
      borderRadius: 17,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(194,106,168,0.13)',
    },
    emptyWrap: { alignItems: 'center', gap: 10, paddingVertical: 60 },
    emptyText: { fontSize: TYPE.detail, color: colors.sub },
    disclaimer: { fontSize: TYPE.mark, lineHeight: 16, color: colors.sub, textAlign: 'center' },
  });

export const qcStyles = qcStylesIn(QC);

export const QC_KIND_LABEL: Record<ZodererPostKind, string> = zh({
  checkin: '养生打卡',
  diagnosis: '辨证分享',
  plan: '方案执行',
  solar: '节气生活',
  help: '问诊求助',
  chat: '日常交流',
  persona: '数字人形象',
  comic: 'AI 漫画',
  music: '专属音乐',
  aroma: '香方分享',
});

export const QC_KIND_META: Record<ZodererPostKind, { icon: IconName; color: string }> = {
  checkin: { icon: 'checkbox-outline', color: '#3E8E5A' },
  diagnosis: { icon: 'pulse-outline', color: '#7C5CFF' },
  plan: { icon: 'restaurant-outline', color: '#E8862E' },
  solar: { icon: 'partly-sunny-outline', color: '#B85F14' },
  help: { icon: 'help-circle-outline', color: '#D2503B' },
  chat: { icon: 'chatbubble-ellipses-outline', color: '#9C8465' },
  persona: { icon: 'person-circle-outline', color: '#7853FD' },
  comic: { icon: 'images-outline', color: '#C26AA8' },
  music: { icon: 'musical-notes-outline', color: '#B85F14' },
  aroma: { icon: 'leaf-outline', color: '#3E8E5A' },
};
