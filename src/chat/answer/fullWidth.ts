import { CONTENT_MAX_W } from '@/core/theme/responsive';

/** For what needs room: a bubble is otherwise only as wide as its longest line. */
export const FULL_WIDTH = { width: CONTENT_MAX_W, maxWidth: '100%' } as const;
