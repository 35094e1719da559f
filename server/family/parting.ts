import { familyOf, recordsFor } from '../archive/family';
import { closeInvitations } from '../archive/invitation';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { endGrantsTo } from '../authorization/grants';
import { noticesOf } from '../core/notices';
import { endAlertsBetween, goOnTelling, isRecipient } from '../people/alertRecipients';
import { endBonds } from '../people/heartBonds';
import { stayTogether } from '../people/leftBehind';
import { partedFrom } from '../people/parted';

/**
 * Ends all that two people had as relatives, on both sides: whoever parts from somebody must not go on being read by
 * them. What either had written of the other by hand before stays the writer's own, but for whoever asks for it to go.
 */
export function partFrom(call: Call, otherId: string) {
  const { records, people, mine, userId } = call;
  const theirs = records.of(otherId);
  const relatives = [userId, otherId].map((id) => ({ id, before: people.relativesOf(id) }));
  const wasTold = isRecipient(theirs, userId);
  const hadSettled = hasSettled(theirs, userId);
  for (const { id } of familyOf(mine).list({ with: { userId: otherId } })) {
    familyOf(mine).remove(id);
    recordsFor(mine, id).removeAll();
  }
  for (const { id, enteredAs } of familyOf(theirs).list({ with: { userId } })) {
    if (enteredAs) familyOf(theirs).put(enteredAs, { id });
    else familyOf(theirs).remove(id);
  }
  closeInvitations(mine);
  endGrantsTo(mine, otherId);
  endGrantsTo(theirs, userId);
  endAlertsBetween({ records }, userId, otherId);
  endBonds(records, userId, otherId);
  // Both may still belong to somebody else's family, which makes them no relatives again.
  partedFrom(mine).put({}, { id: otherId });
  tellOfParting(theirs, people.nameOf(userId), wasTold);
  for (const { id, before } of relatives) {
    const left = people.relativesOf(id);
    const lost = before.filter((other) => ![userId, otherId, ...left].includes(other));
    for (const other of lost) {
      const mayStay =
        id === userId && hadSettled && (!isWithChild(call, id, other) || isCountedOn(call, id, other));
      if (mayStay) stayTogether(records, id, other);
      else if (isWithChild(call, id, other)) partFromChild(call, id, other);
      else for (const [from, to] of bothWays(id, other)) goOnTelling(call, { from, to });
    }
  }
}

const SETTLED_AFTER_MS = 7 * 86_400_000;

/**
 * Whoever leaves a family parts from its host alone: a mother who takes late grandmother off her list keeps her husband.
 * Somebody who has just come by a code that was passed on, and goes, takes nobody along.
 */
const hasSettled = (host: OwnRecords, userId: string) =>
  familyOf(host)
    .list({ with: { userId } })
    .some(({ updated_at }) => Date.now() - Date.parse(updated_at) > SETTLED_AFTER_MS);

const bothWays = (one: string, other: string) =>
  [
    [one, other],
    [other, one],
  ] as const;

const isWithChild = ({ people }: Call, ...two: string[]) => two.some(people.isChild);

/** A child tells them of its alerts. */
const isCountedOn = ({ records, people }: Call, one: string, other: string) =>
  bothWays(one, other).some(
    ([child, relative]) => people.isChild(child) && isRecipient(records.of(child), relative),
  );

/** Of a child nobody reads or hears who is no relative any more. */
function partFromChild(call: Call, one: string, other: string) {
  for (const [id, reader] of bothWays(one, other)) endGrantsTo(call.records.of(id), reader);
  endBonds(call.records, one, other);
  tellOfLostChild(call, one, other);
}

/** Who was a child's relative by this family alone cannot reach them any more, and has parted from nobody. */
function tellOfLostChild({ records, people }: Call, one: string, other: string) {
  for (const [id, lost] of bothWays(one, other)) {
    noticesOf(records.of(id)).put({
      title: '有一位家人联系不到了',
      summary: '你们是通过另一位家人成为家人的，对方的家庭有了变化。',
      content: [
        people.nameOf(lost),
        '你们是通过另一位家人成为家人的，对方的家庭有了变化。想继续联系，请在「邀请家人」里打开邀请码，让对方扫一扫。',
        ...(isRecipient(records.of(id), lost) ? [NO_MORE_ALERTS] : []),
      ].join('\n'),
      category: 'archive',
      sender: '生命档案',
      read: false,
    });
  }
}

const NO_MORE_ALERTS = '您的健康预警不再发给对方。请看看还有谁会收到，需要时添加其他家人。';

const tellOfParting = (own: OwnRecords, name: string, wasTold: boolean) =>
  noticesOf(own).put({
    title: '家人关系已解除',
    summary: '你们互相看不到对方的健康档案了，授权和健康预警也已停止。',
    content: [
      name,
      '你们互相看不到对方的健康档案了，授权和健康预警也已停止。',
      ...(wasTold ? [NO_MORE_ALERTS] : []),
    ].join('\n'),
    category: 'archive',
    sender: '生命档案',
    read: false,
  });
