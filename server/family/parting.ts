import { familyOf, hostNames, recordsFor } from '../archive/family';
import { closeInvitations } from '../people/invitation';
import { endGrantsTo } from '../authorization/grants';
import type { Call } from '../core/area';
import { endAlertsBetween, goOnTelling, isRecipient } from '../people/alertRecipients';
import { guardiansOf } from '../people/childsRelatives';
import { endBonds } from '../people/heartBonds';
import { stayTogether } from '../people/leftBehind';
import { keepApart } from '../people/parted';
import { hasSettled, relativesSince } from '../people/relativesSince';
import { tellOfFamily } from '../people/tellOfFamily';

/**
 * Ends all that two people had as relatives, on both sides: whoever parts from somebody must not go on being read by
 * them. What either had written of the other by hand before stays the writer's own, but for whoever asks for it to go.
 * A child keeps whom somebody else removes, unless that one chooses otherwise.
 */
export function partFrom(call: Call, otherId: string, { isAlsoFromChildren = false } = {}) {
  const { records, people, mine, userId } = call;
  const theirs = records.of(otherId);
  const ties = [userId, otherId].flatMap((id) =>
    people
      .relativesOf(id)
      .map((relative) => ({ id, relative, since: relativesSince(records, id, relative) })),
  );
  const wasTold = isRecipient(theirs, userId);
  const hadSettled = hasSettled(relativesSince(records, userId, otherId));
  for (const { id } of familyOf(mine).list({ with: { userId: otherId } })) {
    familyOf(mine).remove(id);
    recordsFor(mine, id).removeAll();
  }
  for (const { id, enteredAs } of familyOf(theirs).list({ with: { userId } })) {
    if (enteredAs) familyOf(theirs).put(enteredAs, { id });
    else familyOf(theirs).remove(id);
  }
  for (const [one, other] of bothWays(userId, otherId)) {
    const names = hostNames(records.of(one));
    if (names.find(other)) names.remove(other);
  }
  closeInvitations(mine);
  endGrantsTo(mine, otherId);
  endGrantsTo(theirs, userId);
  endAlertsBetween({ records }, userId, otherId);
  endBonds(records, userId, otherId);
  // Both may still belong to somebody else's family, which makes them no relatives again.
  keepApart(records, userId, otherId, { hadSettled, by: userId });
  tellOfParting(call, otherId, wasTold);
  tellGuardians(call, [userId, otherId]);
  for (const { id, relative, since } of ties) {
    if ([userId, otherId].includes(relative) || people.tieOf({ from: id, to: relative }) === 'relative')
      continue;
    const isWithChild = [id, relative].some(people.isChild);
    // Whoever leaves a family parts from its host alone: a mother who takes late grandmother off her list keeps her husband.
    const isStaying = id === userId ? hadSettled : isWithChild && !isAlsoFromChildren;
    if (isStaying) stayTogether(records, id, relative, since);
    else if (isWithChild) partFromChild(call, [id, relative], hasSettled(since));
    else for (const [from, to] of bothWays(id, relative)) goOnTelling(call, { from, to });
    if (isStaying && id === userId) tellOfStaying(call, relative);
  }
}

const bothWays = (one: string, other: string) =>
  [
    [one, other],
    [other, one],
  ] as const;

/** The children who would lose a relative when the caller parts from somebody: their family alone has made them so. */
export function childrenLosing({ records, people, userId }: Call, otherId: string): string[] {
  const familiesOf = (id: string) => [id, ...records.ownersWith('family', { userId: id })];
  const families = familiesOf(otherId);
  const losing = people.relativesOf(otherId).flatMap((id) => {
    const child = [id, otherId].find(people.isChild);
    const shared = familiesOf(id).filter((host) => families.includes(host));
    return child && id !== userId && shared.length === 1 && shared[0] === userId ? child : [];
  });
  return [...new Set(losing)];
}

/** Of a child nobody reads or hears who is no relative any more. */
function partFromChild(call: Call, [one, other]: readonly [string, string], hadSettled: boolean) {
  const { records } = call;
  for (const [id, reader] of bothWays(one, other)) endGrantsTo(records.of(id), reader);
  endBonds(records, one, other);
  keepApart(records, one, other, { hadSettled, by: call.userId });
  // Who was a child's relative by this family alone cannot reach them any more, and has parted from nobody.
  for (const [id, lost] of bothWays(one, other)) {
    tellOfFamily(call, id, {
      title: '有一位家人联系不到了',
      who: [lost],
      text: '你们是通过另一位家人成为家人的，对方的家庭有了变化。',
      more: [WAY_BACK, ...(isRecipient(records.of(id), lost) ? [NO_MORE_ALERTS] : [])],
    });
  }
  tellGuardians(call, [one, other]);
}

/** Of two who are no relatives any more, one may be a child. */
function tellGuardians(call: Call, [one, other]: readonly [string, string]) {
  for (const [child, lost] of bothWays(one, other)) {
    if (!call.people.isChild(child)) continue;
    for (const id of guardiansOf(call, child)) {
      if (id === call.userId) continue;
      tellOfFamily(call, id, {
        title: '孩子少了一位家人',
        who: [child, lost],
        text: '一位家人解除了他们的关系，他们不能再互相联系。',
        more: [WAY_BACK],
      });
    }
  }
}

const WAY_BACK = '想继续联系，请在孩子手机的「邀请家人」里打开邀请码，让另一位扫一扫。';
const NO_MORE_ALERTS = '您的健康预警不再发给对方。请看看还有谁会收到，需要时添加其他家人。';

/** A child may have been told to part from them. */
function tellOfParting(call: Call, otherId: string, wasTold: boolean) {
  const isByChild = call.people.isChild(call.userId);
  tellOfFamily(call, otherId, {
    title: '家人关系已解除',
    who: [call.userId],
    text: '你们互相看不到对方的健康档案了，授权和健康预警也已停止。',
    more: [...(isByChild ? [WAY_BACK] : []), ...(wasTold ? [NO_MORE_ALERTS] : [])],
    isMereChange: !wasTold && !isByChild,
  });
}

/** Whoever left goes on reaching the others, each of whom can part from them too. */
const tellOfStaying = (call: Call, relative: string) =>
  tellOfFamily(call, relative, {
    title: '有人退出了家庭，和您仍是家人',
    who: [call.userId],
    text: '不想再和对方是家人，请在「家庭成员」的「其他家人」里移除。',
    about: call.userId,
    isMereChange: true,
  });
