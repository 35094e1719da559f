import type { MemberTexts } from '@/family/familyApi';
import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { genderOfRelation } from '@/core/profiles/relations';
import { textOf } from '@/core/requests/replyFields';
import { elementOf } from '../../archive/constitution';
import {
  familyOf,
  hostNames,
  isShared,
  isWrittenByUser,
  memberAsked,
  memberOf,
  recordsFor,
  SELF,
  toldOf,
  type FamilyMember,
  type Person,
} from '../../archive/family';
import { maskedContact } from '../../accounts/credentials';
import { nameInFamily } from '../../people/enterFamily';
import { hostsOf, invitationBy, joinFamily, openInvitation } from '../../people/invitation';
import { answerFamilyRequest, familyRequests, waitedFor } from '../../people/childsFamily';
import { childrenLosing, partFrom } from '../../family/parting';
import { describeLifeState, levelOf } from '../../archive/lifeState';
import { elementColor } from '../../reckoning/persona';
import { lifeStateNow } from '../../archive/scores/lifeScores';
import { hasSettled, relativesSince } from '../../people/relativesSince';
import { inTransaction } from '../../tables/inTransaction';
import type { Area, Call } from '../../core/area';
import { refuse } from '../../core/refuse';
import { familyPlanOf, PRIVACY_ITEMS } from '../../family/familyPlan';
import { inheritanceOf } from '../../family/inheritance';

export default {
  'GET /'(call) {
    const own = familyOf(call.mine).list({ oldestFirst: true });
    const joined = hostsOf(call);
    // Of those whose family the user has joined, who shows nothing stands among the hosts alone.
    const sharing = joined
      .filter(({ id }) => !own.some(({ userId }) => userId === id))
      .map(({ id }) => memberOf(call, id))
      .filter((host) => isShared(call, host));
    const others = [...own, ...sharing];
    const members = [
      { ...described(memberAsked(call)), tellsUser: undefined, children: undefined },
      ...others.map((member) => entryOf(call, member)),
    ];
    const shared = [SELF, ...own.filter((member) => isReadable(call, member)).map(({ id }) => id)];
    const people = shared.map((id) => memberAsked(call, id));
    return {
      overview: overviewOf(members),
      members,
      hosts: joined.filter(({ id }) => !others.some(({ userId }) => userId === id)),
      joined: joined.map((host) => ({
        ...host,
        keepsOthers: hasSettled(relativesSince(call.records, call.userId, host.id)),
      })),
      fellows: fellowsOf(call, [...others.map(({ userId }) => userId), ...joined.map(({ id }) => id)]),
      waitsFor: waitedFor(call),
      inheritance: inheritanceOf(people),
      familyPlan: familyPlanOf(new Date(), { participants: people.length, total: members.length }),
      privacyItems: PRIVACY_ITEMS,
    };
  },

  'POST /': (call) =>
    inTransaction(call.db, () => {
      const { id } = familyOf(call.mine).put(memberIn(call.body));
      return { id };
    }),

  /** What is left out stays as it is. */
  'PUT /:id'(call) {
    const { id, ...member } = memberOf(call, call.params.id);
    const family = familyOf(call.mine);
    if (!member.userId) family.put(memberIn({ ...member, ...call.body }), { id });
    else if (id === member.userId) hostNames(call.mine).put(newNamesOf(call, { ...member, id }), { id });
    else family.patch(id, newNamesOf(call, { ...member, id }));
  },

  /**
   * With all that was kept for them; whoever has an account keeps their own. The children of the family keep them as a
   * relative, but for `children=part`.
   */
  'DELETE /:id': (call) =>
    inTransaction(call.db, () => {
      const { id, userId } = memberOf(call, call.params.id);
      if (userId) return partFrom(call, userId, { isAlsoFromChildren: call.query.children === 'part' });
      familyOf(call.mine).remove(id);
      recordsFor(call.mine, id).removeAll();
    }),

  /** Leaves somebody's family, or parts from one of those who belong to it alone. */
  'DELETE /joined/:id'(call) {
    const { people, userId, params } = call;
    if (!people.relativesOf(userId).includes(params.id)) refuse(404, '没有找到这个家庭');
    inTransaction(call.db, () => partFrom(call, params.id));
  },

  'POST /invitation': openInvitation,

  'POST /invitation/look': (call) => ({
    inviterName: invitationBy(call, textOf(call.body.code)).inviterName,
  }),

  /** Older apps know no waiting: what they would call a success is a refusal with its reason. */
  'POST /accept-invite'(call) {
    const { inviterUserId, relation, mayWait } = call.body;
    const joined = inTransaction(call.db, () =>
      joinFamily(call, textOf(inviterUserId), textOf(relation).slice(0, 20)),
    );
    if (joined.isWaiting && !mayWait) refuse(409, '已请孩子的家人确认，同意后会自动加入');
    return joined;
  },

  /** Who would become a relative of a child, for its relatives to answer. */
  'GET /requests': familyRequests,
  'PUT /requests/:id'(call) {
    const { childId, answer } = call.body;
    if (answer !== 'yes' && answer !== 'no') return refuse(400, '没有这个选项');
    inTransaction(call.db, () =>
      answerFamilyRequest(call, call.params.id, textOf(childId), answer === 'yes'),
    );
  },
} satisfies Area;

/** Those who belong to the same person's family as the user. They can write to one another, and read nothing. */
const fellowsOf = ({ accounts, people, userId }: Call, known: readonly (string | undefined)[]) =>
  people
    .relativesOf(userId)
    .filter((id) => !known.includes(id))
    .map((id) => ({
      id,
      name: people.nameTo({ from: id, to: userId }) || maskedContact(accounts.byId(id)),
      communityId: id,
    }));

type Known = FamilyMember & { id: string };

const LONGEST = 100;

/** A new field of the form does not compile here before it is taken in. */
function memberIn(body: Call['body']): FamilyMember & MemberTexts {
  const text = (field: string) => textOf(body[field]).trim().slice(0, LONGEST);
  return {
    name: text('name') || refuse(400, '请填写姓名'),
    relation: text('relation'),
    gender: text('gender') === '女' ? '女' : '男',
    birthTime: text('birthTime'),
    birthPlace: text('birthPlace'),
    currentPlace: text('currentPlace'),
    calendar: text('calendar') === '农历' ? '农历' : '公历',
  };
}

/** Whoever has an account tells of themselves; the user chooses what to call them. */
function newNamesOf(call: Call, member: Known) {
  const shown: FamilyMember = isReadable(call, member) ? memberAsked(call, member.id) : member;
  const { name, relation, ...told } = memberIn({ ...shown, ...call.body });
  const places = ['birthTime', 'birthPlace', 'currentPlace'] as const;
  if (places.some((field) => told[field] && told[field] !== shown[field])) {
    refuse(403, '对方的出生信息和地区由本人填写，这里只能修改称呼和关系');
  }
  return { name, relation, joinedAs: member.joinedAs ?? member.relation };
}

/** Whether the user sees more of them than name and relation. */
const isReadable = (call: Call, member: FamilyMember) =>
  isShared(call, member) || isWrittenByUser(call, member);

type Entry = ReturnType<typeof entryOf>;

/** The family as a whole. Of those who share nothing, nothing counts. */
function overviewOf(members: readonly Entry[]) {
  const known = members.map(({ lifeIndex }) => lifeIndex).filter((value) => value !== null);
  const average = known.length
    ? Math.round(known.reduce((sum, value) => sum + value, 0) / known.length)
    : null;
  const devices = members.flatMap((member): readonly Pick<DeviceRecord, 'status'>[] => member.devices);
  return {
    memberCount: members.length,
    avgLifeIndex: average,
    healthLevel: average === null ? '待评定' : levelOf(average).level,
    onlineCount: devices.filter(({ status }) => status === 'connected').length,
    deviceCount: devices.length,
  };
}

/** Who joined without a name has one by now, perhaps. */
const namedOf = ({ mine, people, userId: reader }: Call, { userId = '', name }: FamilyMember) => ({
  name: nameInFamily(mine, userId) || people.nameTo({ from: userId, to: reader }) || name,
});

/** Whether the user hears of their health alerts, and which children would lose somebody with them. */
const tiesOf = (call: Call, { userId }: FamilyMember) => ({
  tellsUser: userId ? call.people.takesAlerts({ from: userId, to: call.userId }) : undefined,
  children: userId ? childrenLosing(call, userId).map(call.people.nameOf) : undefined,
});

/** Of a relative who shares nothing the user sees name and relation alone. */
const entryOf = (call: Call, member: Known) =>
  isReadable(call, member)
    ? {
        ...toldOf(memberAsked(call, member.id), described),
        ...namedOf(call, member),
        authorized: isShared(call, member),
        ...tiesOf(call, member),
      }
    : {
        ...tiesOf(call, member),
        id: member.id,
        ...namedOf(call, member),
        relation: member.relation,
        gender: genderOfRelation(member.relation),
        isSelf: false,
        authorized: false,
        hasAccount: true,
        communityId: member.userId,
        lifeIndex: null,
        devices: [],
        online: false,
      };

function described({ own, avatar, userId, joinedAs, hides, ...member }: Person) {
  const state = lifeStateNow(own);
  const element = elementOf(own);
  // Their radio addresses are nobody else's business.
  const devices = own
    .many<DeviceRecord>('devices')
    .list()
    .map(({ id, name, category, status }) => ({ id, name, category, status }));
  return {
    ...member,
    authorized: true,
    hasAccount: !!userId,
    communityId: userId,
    lifeIndex: state ? describeLifeState(state, new Date()).lifeIndex.value : null,
    devices,
    online: devices.some(({ status }) => status === 'connected'),
    ...(element && { constitutionColor: elementColor(element) }),
  };
}
