import type { HealthNoteBlock, RichBlock } from '@/chat/conversation/chatMessage';
import type { SensitiveUse } from '@/core/consent/agreed';
import { byWriters } from '@/core/navigation/writtenByApp';
import { holdsFact, withFact, withoutFact, type HealthFact } from '@/core/profiles/healthFacts';
import { readRecord, type PastHistory } from '@/core/profiles/healthHistory';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { familyOf } from '../archive/family';
import { isOn } from '../archive/notifySettings';
import { toldBy } from '../archive/told';
import type { OwnRecords } from '../core/records';
import { tellAndKeepFit } from '../cultivation/keepCalendarFit';
import { factsTold } from '../person/factsTold';
import { saidOfSelf } from '../person/person';
import { endsPregnancy } from '../person/withoutEnded';
import type { ChatRequest } from './chatRequest';
import type { Message } from '../core/conversations';

/**
 * Writes into the past history what somebody says of their own health. The card under the answer says so and takes it
 * back; what is not certain it only asks about, and everything as long as they have not agreed to have it kept. Nobody is
 * asked twice in a talk: `before` is what was said in it.
 */
export function noteHealth(
  own: OwnRecords,
  { text, profile }: Pick<ChatRequest, 'text' | 'profile'>,
  before: readonly Message[] = [],
): HealthNoteBlock | undefined {
  // All guests of a mirror share one archive.
  if (own.isGuest || !isOn(own, 'auto_save') || profile === 'none') return undefined;
  const { healthUse } = own.one<Partial<Record<SensitiveUse, boolean>>>('privacy').read() ?? {};
  if (healthUse === false) return undefined;
  const record = toldBy(own, 'past');
  const past = readRecord('past', record.read());
  const over = toldAsOver(past, saidOfSelf(familyOf(own).list(), byWriters(text).user));
  if (over.length) {
    tellAndKeepFit(own, () => record.write(over.reduce(withoutFact, past)));
    return { type: 'health-note', facts: over, isOver: true };
  }
  const facts = factsTold(familyOf(own).list(), byWriters(text).user, {
    isAboutSelf: profile === '本人',
  }).filter((fact) => !holdsFact(past, fact));
  if (!facts.length) return undefined;
  const sure = facts.filter(({ isSure }) => isSure);
  const told = (sure.length ? sure : facts).map(({ part, name }) => ({ part, name }));
  const isKept = sure.length > 0 && !!healthUse;
  if (isKept) tellAndKeepFit(own, () => record.write(sure.reduce(withFact, past)));
  const asked = before.flatMap(({ blocks }) => blocks?.flatMap(factsIn) ?? []);
  const isAsked = told.every(({ name }) => asked.includes(name));
  return isKept || !isAsked ? { type: 'health-note', facts: told } : undefined;
}

/** Whoever has lost or borne a child is held to no pregnancy any more. */
function toldAsOver(past: PastHistory, said: readonly string[]): HealthFact[] {
  if (!said.some(endsPregnancy)) return [];
  return [...past.diseaseList, ...past.customDiseases.map(({ name }) => name)]
    .filter((name) => isExpecting(name))
    .map((name) => ({ part: 'disease', name }));
}

const factsIn = (block: RichBlock): string[] =>
  block.type === 'health-note' ? block.facts.map(({ name }) => name) : [];
