import { create } from 'zustand';

import { fillMissingLangPack } from '@/core/language/packFilling';

/** The most texts that one fill has translated. */
export const LANG_FILL_LIMIT = 200;

/** The fill under way; without `done` before its first texts have come back. */
type PackFill = { done?: number; total: number };

/** It outlives the screen that started it. */
export const usePackFill = create<{ fill?: PackFill }>(() => ({}));

/** Has the first missing texts translated into the language's pack, one fill at a time. */
export async function fillPack(tag: string, missing: readonly string[]): Promise<void> {
  if (usePackFill.getState().fill) return;
  const sources = missing.slice(0, LANG_FILL_LIMIT);
  usePackFill.setState({ fill: { total: sources.length } });
  await fillMissingLangPack(tag, sources, {
    onProgress: ({ done, total }) => usePackFill.setState({ fill: { done, total } }),
  }).finally(() => usePackFill.setState({ fill: undefined }));
}
