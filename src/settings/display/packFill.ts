import { create } from 'zustand';

import { fillMissingLangPack } from '@/core/language/packFilling';
import { zh } from '@/i18n/zh';

/** The most texts that one fill has translated. */
export const LANG_FILL_LIMIT = 200;

/** The fill under way; without `done` before its first texts have come back. */
type PackFill = { done?: number; total: number };

/** What is to be said of a fill that brought nothing. */
type EmptyFill = { tag: string; reason: string; isFailure: boolean };

/** It outlives the screen that started it. */
export const usePackFill = create<{ fill?: PackFill; empty?: EmptyFill }>(() => ({}));

/** Has the first missing texts translated into the language's pack, one fill at a time. */
export async function fillPack(tag: string, missing: readonly string[]): Promise<void> {
  if (usePackFill.getState().fill) return;
  const sources = missing.slice(0, LANG_FILL_LIMIT);
  const end = (empty?: EmptyFill) => usePackFill.setState({ fill: undefined, empty });
  usePackFill.setState({ fill: { total: sources.length }, empty: undefined });
  try {
    const added = await fillMissingLangPack(tag, sources, {
      onProgress: ({ done, total }) => usePackFill.setState({ fill: { done, total } }),
    });
    if (added) end();
    else end({ tag, reason: zh('这次没有得到新的译文，其余文字仍以英文显示'), isFailure: false });
  } catch (error) {
    console.error(error);
    end({ tag, reason: zh('操作失败，请重试'), isFailure: true });
  }
}
