import { textOf } from '@/core/requests/replyFields';
import type { DeviceRecord } from '@/devices/deviceRecords';
import { elementOf } from '../../archive/constitution';
import { familyOf, isShared, memberAsked, recordsFor, SELF, type FamilyMember } from '../../archive/family';
import { joinFamily } from '../../archive/invitation';
import { describeLifeState } from '../../archive/lifeState';
import { elementColor } from '../../archive/persona';
import { lifeStateNow } from '../../archive/scores/lifeScores';
import type { Area, Call } from '../../core/area';
import type { Kept } from '../../core/records';
import { refuse } from '../../core/refuse';

export default {
  'GET /'(call) {
    const others = familyOf(call.mine).list({ oldestFirst: true });
    return { members: [described(call, SELF), ...others.map((member) => entryOf(call, member))] };
  },

  'POST /': ({ mine, body }) => void familyOf(mine).put(memberIn(body)),

  'PUT /:id'({ mine, params, body }) {
    const { userId } = familyOf(mine).get(params.id);
    familyOf(mine).put({ ...memberIn(body), userId }, { id: params.id });
  },

  /** With all that was kept for them; whoever has an account keeps their own. */
  'DELETE /:id'({ mine, params }) {
    familyOf(mine).remove(params.id);
    recordsFor(mine, params.id).removeAll();
  },

  'POST /accept-invite': (call) =>
    joinFamily(call, textOf(call.body.inviterUserId), textOf(call.body.relation).slice(0, 20)),
} satisfies Area;

const LONGEST = 100;

function memberIn(body: Call['body']): FamilyMember {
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

/** Of a relative who shares nothing the user sees name and relation alone. */
const entryOf = (call: Call, member: Kept<FamilyMember>) =>
  isShared(call, member)
    ? described(call, member.id)
    : {
        id: member.id,
        name: member.name,
        relation: member.relation,
        isSelf: false,
        authorized: false,
        lifeIndex: null,
        devices: [],
        online: false,
      };

function described(call: Call, memberId: string) {
  const { own, avatar, userId, ...member } = memberAsked(call, memberId);
  const state = lifeStateNow(own);
  const element = elementOf(own);
  const devices = own.many<DeviceRecord>('devices').list();
  return {
    ...member,
    authorized: true,
    lifeIndex: state ? describeLifeState(state, new Date()).lifeIndex.value : null,
    devices,
    online: devices.some(({ status }) => status === 'connected'),
    ...(element && { constitutionColor: elementColor(element) }),
  };
}
