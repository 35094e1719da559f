import { randomInt } from 'node:crypto';
import { textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../../core/area';
import { momentsOfDay } from '../../core/dayAsked';
import type { OwnRecords } from '../../core/records';
import { refuse } from '../../core/refuse';
import { bondsOf, bondsOfPerson, type Bond } from '../../people/heartBonds';

type Moment = { startedAt: string; endedAt: string; hmi: number };

const CODE_LIVES_MS = 600_000;
const HOUR_MS = 3_600_000;
const TRIES_AN_HOUR = 5;
const WINDOW_MS = 300_000;
const DAYS = 30;

/** Neither a child nor whoever closed their account is anybody's partner, whatever an earlier version left behind. */
const bondsWith = (call: Call, userId = call.userId) =>
  bondsOfPerson(call.records, userId).filter(({ from, to }) =>
    [from, to].every((id) => !id || (call.accounts.byId(id) && !call.people.isChild(id))),
  );

const isPending = ({ to, expiresAt }: Bond) => !to && expiresAt > Date.now();

/** Two people whose hearts beat faster at the same time. The replies come without ours around them. */
export default {
  'GET /summary'(call) {
    const bonds = bondsWith(call).filter((bond) => bond.to || isPending(bond));
    const bound = bonds.find(({ to }) => to);
    const partner = bound && call.records.of(bound.from === call.userId ? bound.to! : bound.from);
    return Response.json({
      bonds: bonds.map(({ id, to, code }) => ({ bondId: id, bound: !!to, ...(!to && { code }) })),
      ...(partner && {
        pairCount30d: sharedWindows(call.mine, partner, bound.updated_at),
        partnerTier: tierOf(partner),
      }),
    });
  },

  'POST /invite'(call) {
    refuseChild(call);
    const bonds = bondsOf(call.records);
    if (bondsWith(call).some(({ to }) => to)) refuse(409, '你已有心动搭档，解除后才能邀请别人');
    for (const { id, to, from } of bondsWith(call)) if (!to && from === call.userId) bonds.remove(id);
    let code: string;
    do code = String(randomInt(1_000_000)).padStart(6, '0');
    while (bonds.list({ with: { code } }).some(isPending));
    bonds.put({ from: call.userId, code, expiresAt: Date.now() + CODE_LIVES_MS });
    return Response.json({ code });
  },

  'POST /accept'(call) {
    const { userId, mine, body } = call;
    refuseChild(call);
    const tries = mine.many('heart-code-tries');
    const since = Date.now() - HOUR_MS;
    if (tries.count({ since }) >= TRIES_AN_HOUR) refuse(429, '尝试次数过多，请一小时后再试');

    const bonds = bondsOf(call.records);
    const invitation = bonds.list({ with: { code: textOf(body.code) } }).find(isPending);
    const isOpen = invitation && !call.people.isSilenced({ from: userId, to: invitation.from });
    if (!isOpen || invitation.from === userId) {
      tries.put({});
      return refuse(400, '邀请码可能已过期或已被使用');
    }
    const { id, from } = invitation;
    const isTaken = [userId, from].some((one) => bondsWith(call, one).some(({ to }) => to));
    if (isTaken) refuse(409, '你们中有人已有心动搭档');
    for (const bond of bondsWith(call)) if (!bond.to) bonds.remove(bond.id);
    bonds.patch(id, { to: userId });
    return Response.json({ bondId: id });
  },

  'POST /revoke'(call) {
    const bond = bondsWith(call).find(({ id }) => id === call.body.bondId) ?? refuse(404, '没有找到这份绑定');
    bondsOf(call.records).remove(bond.id);
    return Response.json({});
  },
} satisfies Area;

/** As on the heart square, nobody is bound to a child. */
function refuseChild({ people, userId }: Call) {
  if (people.isChild(userId)) refuse(403, '孩子的账号只和家人互相联系');
}

const momentsOf = (own: OwnRecords, within: { from?: string; until?: string }) =>
  own.many<Moment>('heart-moments').list({ within });

/** In how many spans of five minutes of the last month both had a moment, since both agreed that these are counted. */
function sharedWindows(mine: OwnRecords, theirs: OwnRecords, since: string): number {
  const monthAgo = new Date(Date.now() - DAYS * 24 * HOUR_MS).toISOString();
  const from = since > monthAgo ? since : monthAgo;
  const windowsOf = (own: OwnRecords) =>
    new Set(momentsOf(own, { from }).map(({ endedAt }) => Math.floor(Date.parse(endedAt) / WINDOW_MS)));
  const others = windowsOf(theirs);
  return [...windowsOf(mine)].filter((window) => others.has(window)).length;
}

/** How strongly the partner's heart was moved today, without a number of theirs. */
function tierOf(partner: OwnRecords): string | undefined {
  const today = momentsOf(partner, momentsOfDay(new Date()));
  const strongest = Math.max(0, ...today.map(({ hmi }) => hmi));
  if (!strongest) return partner.many('heart-samples').count() ? 'fine' : undefined;
  return strongest >= 90 ? 'strong' : strongest >= 80 ? 'medium' : 'mild';
}
