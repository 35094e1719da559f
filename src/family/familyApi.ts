import type { BirthTimeText } from '@/almanac/birthSelection';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

/** What the user writes down of a relative. */
export type MemberTexts = {
  name: string;
  /** What they are to the user: one of the usual words, or the user's own. */
  relation: string;
  gender: string;
  birthTime: BirthTimeText;
  birthPlace: string;
  currentPlace: string;
  /** "公历" or "农历". */
  calendar: string;
};

/** What is written of a relative, as the form that changes it opens. */
export const memberTexts = ({
  name,
  relation,
  gender = '男',
  birthTime = '',
  birthPlace = '',
  currentPlace = '',
  calendar = '公历',
}: Pick<MemberTexts, 'name' | 'relation'> & Partial<MemberTexts>): MemberTexts => ({
  name,
  relation,
  gender,
  birthTime,
  birthPlace,
  currentPlace,
  calendar,
});

export type FamilyMember = Pick<MemberTexts, 'name' | 'relation'> &
  Partial<MemberTexts> & {
    id: number | string;
    isSelf: boolean;
    /** Null for whoever was never examined, or shares nothing. */
    lifeIndex: number | null;
    devices: readonly unknown[];
    online: boolean;
    /** Whether they let the user see more than name and relation. */
    authorized?: boolean;
    /** They joined by themselves: what is granted to them reaches somebody. */
    hasAccount?: boolean;
    communityId?: string;
    constitutionColor?: string;
    /** Whether the user hears of their health alerts; undefined for whoever has no account. */
    tellsUser?: boolean;
    /** The children who would lose a relative if the user removed them, by their names. */
    children?: readonly string[];
  };

export type JoinedFamily = {
  id: string;
  name: string;
  /** Whether the others there stay relatives of whoever leaves. */
  keepsOthers?: boolean;
};

export type FamilyPlan = {
  name: string;
  participants: number;
  total: number;
  summary: string;
  items?: readonly unknown[];
};

export type Inheritance = {
  /** The strength of wood, fire, earth, metal and water in each member, up to 100. */
  wuxingMatrix: readonly { name: string; values: readonly number[]; peak: string; peakLabel: string }[];
  summary: string;
  constitutionDist: readonly { name: string; count: number }[];
  historyLinks: readonly { from: string; disease: string; to: string; advice: string }[];
};

export type FamilyArchive = {
  overview: {
    memberCount: number;
    avgLifeIndex: number | null;
    healthLevel: string;
    onlineCount: number;
    deviceCount: number;
  };
  members: readonly FamilyMember[];
  /** Those whose family the user has joined. */
  joined: readonly JoinedFamily[];
  /** Who else belongs to those, or did when their host was still here. */
  fellows?: readonly JoinedFamily[];
  /** Whom the user waits for, to be a child's relative, by their names. */
  waitsFor?: readonly string[];
  inheritance: Inheritance;
  familyPlan: FamilyPlan;
  privacyItems: readonly string[];
};

const FAMILY_PATH = '/life-archive/family';
const memberPath = (id: number | string) => `${FAMILY_PATH}/${encodeURIComponent(id)}`;

export const WHOLE_FAMILY = ownResource(['life-archive', 'family', 'whole'], () =>
  callServer<FamilyArchive>(FAMILY_PATH),
);

/** Home, archive and conversations know the family too. */
const tellAll = () => void markStale(['life-archive']);

/** Grants, alerts and chats go by who is a relative. */
const tellOfParting = () => void markStale([]);

export const addMember = (member: MemberTexts) =>
  callServer(FAMILY_PATH, { body: member, once: true }).then(tellAll);

export const changeMember = (id: string, member: Partial<MemberTexts>) =>
  callServer(memberPath(id), { method: 'PUT', body: member }).then(tellAll);

/** Ends it on both sides, with all that came with it; also with one of the fellows. */
export const leaveFamily = ({ id }: JoinedFamily) =>
  callServer(`${FAMILY_PATH}/joined/${encodeURIComponent(id)}`, { method: 'DELETE' }).then(tellOfParting);

/** The children of the family keep them as a relative, unless the user chooses otherwise. */
export const removeMember = ({ id }: FamilyMember, { isAlsoFromChildren = false } = {}) =>
  callServer(`${memberPath(id)}${isAlsoFromChildren ? '?children=part' : ''}`, { method: 'DELETE' }).then(
    tellOfParting,
  );

const PARTING = zh(
  '移除「{name}」？你们将互相看不到健康档案，彼此的授权、健康预警和心动搭档也一并结束，您为对方写下的记录会删除，对方会收到通知。',
);

/** What `removeMember` ends, to be agreed to beforehand. */
export const removingWords = (
  t: (text: string) => string,
  { hasAccount, name, children = [] }: FamilyMember,
) =>
  [
    tpl(t, hasAccount ? PARTING : '确定移除「{name}」吗？该成员的档案数据将一并删除，且无法恢复。', { name }),
    ...(children.length ? [tpl(t, KEEPING, { names: children.join('、') })] : []),
  ].join('\n\n');

const KEEPING = zh('{names} 不会因此失去家人：孩子和现在的家人仍可以互相联系，除非您选择「也和孩子解除」。');
