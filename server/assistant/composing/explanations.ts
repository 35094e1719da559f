import { GLOSSARY } from '@/i18n/glossary/glossary';
import { builtInFallback } from '@/i18n/termForms';
import type { Writer } from './compose';

const TERM = /\(conventional reference name: (.+)\) thoroughly/;

/** A term of the glossary, in the one foreign language in which the glossary explains it. */
export const explanations: Writer = {
  takes: ({ prompt, lang }) => lang === 'en-US' && TERM.test(prompt),
  write({ prompt, lang }) {
    const name = TERM.exec(prompt)?.[1];
    const entry = GLOSSARY.find(({ en }) => en === name);
    return entry ? builtInFallback(entry, lang) : '';
  },
};
