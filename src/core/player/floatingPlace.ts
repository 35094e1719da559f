import { Animated, Platform } from 'react-native';

import { dragHandlers } from '@/core/screen/press/dragHandlers';

type Side = 'left' | 'right';
type Point = { x: number; y: number };

/** Where the player may be: the window, and what is kept free above and below. */
export type Room = { width: number; height: number; top: number; bottom: number };

export type EdgeFold = { isFolded: boolean; side: Side };

export const UNFOLDED: EdgeFold = { isFolded: false, side: 'left' };

export const CARD = { width: 96, height: 116 };
export const HANDLE = { width: 24, height: 68 };
const GAP = 12;
/** A finger that lets go this near an edge folds the card. */
const EDGE = 44;
const FIRST_ABOVE_BOTTOM = 120;

const within = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

const heightIn = (room: Room, y: number, size: { height: number }) =>
  within(y, room.top, room.height - size.height - room.bottom);

const besideEdge = (room: Room, side: Side) => (side === 'left' ? GAP : room.width - CARD.width - GAP);
const onEdge = (room: Room, side: Side) => (side === 'left' ? 0 : room.width - HANDLE.width);

export const firstPlace = (room: Room): Point => ({
  x: GAP,
  y: heightIn(room, room.height - CARD.height - FIRST_ABOVE_BOTTOM, CARD),
});

/** Follows the finger as far as the window goes. */
export const draggedTo = (room: Room, { x, y }: Point): Point => ({
  x: within(x, 0, room.width - CARD.width),
  y: heightIn(room, y, CARD),
});

/** Where a card comes to rest. The finger decides whether it folds, its own middle to which side it goes. */
export function dropped(room: Room, card: Point, fingerX: number): EdgeFold & { at: Point } {
  const { x, y } = draggedTo(room, card);
  const side = x + CARD.width / 2 < room.width / 2 ? 'left' : 'right';
  const isFolded = fingerX <= EDGE || fingerX >= room.width - EDGE;
  return { side, isFolded, at: { x: isFolded ? onEdge(room, side) : besideEdge(room, side), y } };
}

export const unfolded = (room: Room, side: Side, y: number): Point => ({
  x: besideEdge(room, side),
  y: heightIn(room, y, CARD),
});

/** One floating card with its handle. It outlives what is drawn, so that it rests where it was left. */
export class FloatingPlace {
  readonly position = new Animated.ValueXY({ x: GAP, y: 300 });
  private rest?: Point;
  private fold = UNFOLDED;
  private room: Room = { width: 0, height: 0, top: 0, bottom: 0 };
  private readonly tell: (fold: EdgeFold) => void;

  constructor(tell: (fold: EdgeFold) => void) {
    this.tell = tell;
  }

  /** A turned device moves what is drawn back into sight; the place it was given stays for the way back. */
  setRoom(room: Room) {
    const isTurned = room.width !== this.room.width || room.height !== this.room.height;
    this.room = room;
    if (room.height <= 0) return;
    this.rest ??= firstPlace(room);
    if (isTurned) this.position.setValue(this.seen(this.rest));
  }

  readonly cardDrag = dragHandlers({
    onMove: ({ dx, dy }) => this.position.setValue(draggedTo(this.room, this.moved(dx, dy))),
    onDrop: ({ dx, dy, moveX }) => {
      const { at, ...fold } = dropped(this.room, this.moved(dx, dy), moveX);
      this.settle(fold, at);
    },
    onStop: () => this.stop(),
  });

  readonly handleDrag = dragHandlers({
    way: 'vertical',
    onMove: ({ dy }) => this.position.setValue(this.handleAt(dy)),
    onDrop: ({ dy }) => (this.rest = this.handleAt(dy)),
    onStop: () => this.stop(),
  });

  unfold() {
    const { side } = this.fold;
    this.settle({ side, isFolded: false }, unfolded(this.room, side, this.moved(0, 0).y));
  }

  private settle(fold: EdgeFold, at: Point) {
    this.rest = at;
    this.fold = fold;
    this.tell(fold);
    const useNativeDriver = Platform.OS !== 'web';
    Animated.spring(this.position, { toValue: at, friction: 7, tension: 60, useNativeDriver }).start();
  }

  private stop() {
    this.position.stopAnimation((at) => (this.rest = at));
  }

  private moved(dx: number, dy: number): Point {
    const { x, y } = this.seen(this.rest ?? firstPlace(this.room));
    return { x: x + dx, y: y + dy };
  }

  private handleAt(dy: number): Point {
    const { x, y } = this.moved(0, dy);
    return { x, y: heightIn(this.room, y, HANDLE) };
  }

  private seen({ x, y }: Point): Point {
    const { room, fold } = this;
    if (fold.isFolded) return { x: onEdge(room, fold.side), y: heightIn(room, y, HANDLE) };
    return draggedTo(room, { x, y });
  }
}
