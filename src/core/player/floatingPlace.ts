import { Animated, PanResponder, Platform } from 'react-native';

type Side = 'left' | 'right';
type Point = { x: number; y: number };

/** Where the player may be: the window, and what is kept free above and below. */
export type Room = { width: number; height: number; top: number; bottom: number };

export type EdgeFold = { isFolded: boolean; side: Side };
/** While it is dragged nothing on it is pressed: a browser takes the end of a drag for a click. */
export type Floating = EdgeFold & { isDragged: boolean };

export const AT_REST: Floating = { isFolded: false, side: 'left', isDragged: false };

export const CARD = { width: 96, height: 116 };
export const HANDLE = { width: 24, height: 68 };
const GAP = 12;
/** A finger that lets go this near an edge folds the card. */
const EDGE = 44;
const DRAG_FROM = 6;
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
  private state = AT_REST;
  private room: Room = { width: 0, height: 0, top: 0, bottom: 0 };
  private readonly tell: (state: Floating) => void;

  constructor(tell: (state: Floating) => void) {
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

  /** A press belongs to the buttons, a drag to the card. */
  readonly cardDrag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) > DRAG_FROM,
    onPanResponderGrant: () => this.become({ isDragged: true }),
    onPanResponderMove: (_, { dx, dy }) => this.position.setValue(draggedTo(this.room, this.moved(dx, dy))),
    onPanResponderRelease: (_, { dx, dy, moveX }) => {
      const { at, ...fold } = dropped(this.room, this.moved(dx, dy), moveX);
      this.settle(fold, at);
    },
    onPanResponderTerminate: () => this.stop(),
  }).panHandlers;

  readonly handleDrag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > DRAG_FROM,
    onPanResponderGrant: () => this.become({ isDragged: true }),
    onPanResponderMove: (_, { dy }) => this.position.setValue(this.handleAt(dy)),
    onPanResponderRelease: (_, { dy }) => {
      this.rest = this.handleAt(dy);
      this.become({ isDragged: false });
    },
    onPanResponderTerminate: () => this.stop(),
  }).panHandlers;

  unfold() {
    const { side } = this.state;
    this.settle({ side, isFolded: false }, unfolded(this.room, side, this.moved(0, 0).y));
  }

  private settle(fold: EdgeFold, at: Point) {
    this.rest = at;
    this.become({ ...fold, isDragged: false });
    const useNativeDriver = Platform.OS !== 'web';
    Animated.spring(this.position, { toValue: at, friction: 7, tension: 60, useNativeDriver }).start();
  }

  private stop() {
    this.position.stopAnimation((at) => (this.rest = at));
    this.become({ isDragged: false });
  }

  private become(change: Partial<Floating>) {
    this.state = { ...this.state, ...change };
    this.tell(this.state);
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
    const { room, state } = this;
    if (state.isFolded) return { x: onEdge(room, state.side), y: heightIn(room, y, HANDLE) };
    return draggedTo(room, { x, y });
  }
}
