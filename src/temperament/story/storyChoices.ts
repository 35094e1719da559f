import type { StoryMatchOptions, StoryPartner } from '@/persona/generation/personaApi';
import { zh } from '@/i18n/zh';

export const STORY_ROLE_LABELS: Record<string, string | undefined> = zh({
  best: '最佳搭子',
  buddy: '同行挚友',
  worst: '最需磨合',
});

export type PartnerKind = 'official' | 'people' | 'birth';

export const PARTNER_KINDS: readonly { kind: PartnerKind; label: string }[] = zh([
  { kind: 'official', label: '官方配对' },
  { kind: 'people', label: '气场同修' },
  { kind: 'birth', label: '好友生辰' },
]);

/** Each kind keeps what was chosen under it. */
export type StoryChoices = {
  kind: PartnerKind;
  /** Of an official pair; the first one until another is chosen. */
  code?: string;
  profileId: string;
  birth: string;
  name: string;
  theme: string;
  style: string;
  note: string;
};

export const FIRST_CHOICES: StoryChoices = {
  kind: 'official',
  profileId: '',
  birth: '',
  name: '',
  theme: 'meet',
  style: 'guofeng',
  note: '',
};

export const chosenCode = ({ code }: StoryChoices, { official }: StoryMatchOptions): string =>
  code ?? official?.at(0)?.code ?? '';

const DATE = /\d{4}\D+\d{1,2}\D+\d{1,2}/;

type Missing = { title: string; text: string };

/** With whom the story is, or what is still missing in words for the user. */
export function storyPartnerOf(choices: StoryChoices, options: StoryMatchOptions): StoryPartner | Missing {
  const { kind, profileId, birth } = choices;
  if (kind === 'official') return { code: chosenCode(choices, options) };
  if (kind === 'people') {
    if (profileId) return { profileId };
    return zh({ title: '选一位同修', text: '在「气场同修」里挑一位，或填入好友生辰' });
  }
  if (!DATE.test(birth)) return zh({ title: '请填写生辰', text: '例如 1995-01-07 07:30，时辰可省略' });
  const name = choices.name.trim();
  return { birth: birth.trim(), ...(name && { name }) };
}
