import type { Call } from '../core/area';
import { dropEnded } from '../core/dropEnded';
import { noticesOf } from '../core/notices';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { enterFamily, type Joining } from './enterFamily';
import type { Profile } from './profile';

/** Somebody and a child who would become relatives; it lies among the child's records. */
type Request = Joining & { expiresAt: number; agreed: readonly string[] };

const WAITS_MS = 7 * 86_400_000;

const requestsOf = (own: OwnRecords) => own.many<Request>('family-requests');

type Services = Pick<Call, 'db' | 'records' | 'people'>;

/**
 * Whether a tie waits for a child's relatives. The first comes at once; from then on the child's family grows with its
 * family's knowledge, so that nobody becomes "mum" by a code that a child has scanned.
 */
export function asksRelatives(
  { records, people }: Services,
  joining: Joining,
  agreed: readonly string[] = [],
) {
  const { hostId, guestId } = joining;
  if (people.tieOf({ from: guestId, to: hostId }) === 'relative') return false;
  const child = [guestId, hostId].find(
    (id) =>
      !agreed.includes(id) &&
      people.isChild(id) &&
      people.relativesOf(id).some((relative) => !isSurelyChild({ records, people }, relative)),
  );
  if (!child) return false;
  const requests = requestsOf(records.of(child));
  dropEnded(requests);
  const id = `${hostId}.${guestId}`;
  const isNew = !requests.find(id);
  requests.put({ ...joining, agreed, expiresAt: Date.now() + WAITS_MS }, { id });
  const other = people.nameOf(child === hostId ? guestId : hostId);
  for (const relative of isNew ? people.relativesOf(child) : []) {
    tell(records.of(relative), {
      title: '有人想成为孩子的家人',
      names: [people.nameOf(child), other],
      text: '只有您或孩子的另一位家人同意后，对方才能联系孩子。请在打开澄岚时出现的提示里回答。',
    });
  }
  return true;
}

/** Brothers and sisters cannot answer for one another. Who has lent their phone will be back. */
const isSurelyChild = ({ records, people }: Omit<Services, 'db'>, id: string) =>
  people.isChild(id) && !!records.of(id).one<Profile>('profile').read()?.birth_time;

/** For whom the caller answers. */
const childrenOf = ({ people, userId }: Pick<Call, 'people' | 'userId'>) =>
  people.isChild(userId) ? [] : people.relativesOf(userId).filter(people.isChild);

/** What the caller is asked, for the children among their relatives. */
export const familyRequests = (call: Call) => {
  const { records, people } = call;
  return childrenOf(call).flatMap((childId) =>
    requestsOf(records.of(childId))
      .list()
      .filter(({ expiresAt }) => expiresAt > Date.now())
      .map(({ id, hostId, guestId, relation }) => {
        const isHost = childId === hostId;
        const name = people.nameOf(isHost ? guestId : hostId);
        return { id, childId, childName: people.nameOf(childId), name, relation: isHost ? relation : '' };
      }),
  );
};

export function answerFamilyRequest(call: Call, id: string, childId: string, isWelcome: boolean) {
  const { records, people } = call;
  const requests = requestsOf(records.of(childId));
  const request = childrenOf(call).includes(childId) ? requests.get(id) : refuse(404, '没有找到这条记录');
  requests.remove(id);
  const { hostId, guestId, relation } = request;
  const joining = { hostId, guestId, relation };
  const agreed = [...request.agreed, childId];
  // The other may be a child as well, with a family of its own.
  if (isWelcome && asksRelatives(call, joining, agreed)) return;
  if (isWelcome) enterFamily(call, joining);
  for (const [own, other] of [
    [records.of(hostId), guestId],
    [records.of(guestId), hostId],
  ] as const) {
    tell(own, { ...(isWelcome ? AGREED : REFUSED), names: [people.nameOf(other)] });
  }
}

const AGREED = { title: '你们现在是家人了', text: '孩子的家人已经同意，你们可以互相写消息、打电话了。' };
const REFUSED = { title: '没有成为家人', text: '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。' };

const tell = (own: OwnRecords, { title, text, names }: { title: string; text: string; names: string[] }) =>
  noticesOf(own).put({
    title,
    summary: text,
    content: [names.filter(Boolean).join(' · '), text].filter(Boolean).join('\n'),
    category: 'archive',
    sender: '生命档案',
    read: false,
  });
