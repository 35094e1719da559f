import { setTimeout as pause } from 'node:timers/promises';

/** People read along: nobody wants a page at once, and nobody wants to wait for one. */
export const PACE = { thinkMs: 400, pieceMs: 50, blocksMs: 700, silenceMs: 600_000 };

/** A request that is left open must not keep the service from ending. */
export const wait = (ms: number) => pause(ms, undefined, { ref: false });

/** A few characters at a time, none of them cut in two. */
export const piecesOf = (text: string): string[] => text.match(/.{1,4}/gsu) ?? [];
