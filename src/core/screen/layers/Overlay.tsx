import {
  createContext,
  memo,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ToastLayer } from '@/core/dialogs/ToastLayer';
import { inReadersForm } from '@/i18n/dayInFigures';
import { PAINT } from '../../theme/paints';
import { hexToRgba } from '../../theme/skins';
import { GOLD_LINE } from '../../theme/tokens';

import { KeyboardAvoidingView } from '../frame/keyboard';
import { glide } from '../motion/motion';
import { useBackCloses } from './backCloses';
import { focusBefore } from './focusBefore';
import { LayerFrame } from './LayerFrame';
import { afterLayers, holdNextLayer } from './leaving';

type OverlayProps = {
  open: boolean;
  /** What it is, to screen readers. */
  label: string;
  /** A press beside it, Escape and the back key ask to close it; without this it stays. */
  onClose?: () => void;
  /** A press beside it does nothing: something is being made in it. */
  isHeld?: boolean;
  /** It has faded away. */
  onGone?: () => void;
  /** Draws the panel; `presence` moves from 0 to 1 as it comes and back as it leaves. */
  children: (presence: Animated.Value) => ReactNode;
};

const OutOfSight = createContext(false);

/** A screen that is not seen takes its layers along: they would cover another one. */
export function LayersSeen({ when, children }: { when: boolean; children: ReactNode }) {
  const isOutOfSight = useContext(OutOfSight) || !when;
  return <OutOfSight value={isOutOfSight}>{children}</OutOfSight>;
}

/**
 * A dimmed layer over the whole screen that keeps the focus inside. One opens another, or the system's own sheets by
 * `overApp`, without caring for its own way out: the next comes when the last has gone.
 */
export function Overlay({ open, label, onClose, isHeld = false, onGone, children }: OverlayProps) {
  const isOutOfSight = useContext(OutOfSight);
  const [presence] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(false);
  const [refocus, setRefocus] = useState<() => void>();
  useEffect(() => (isPresent ? refocus : undefined), [isPresent, refocus]);

  const isSeen = isPresent && !isOutOfSight;
  const isLeaving = isSeen && !open;
  useLayoutEffect(() => (isLeaving ? holdNextLayer() : undefined), [isLeaving]);
  // Its owner may take it away at once.
  useLayoutEffect(() => (isSeen ? () => holdNextLayer()() : undefined), [isSeen]);

  const come = useEffectEvent(() => {
    setRefocus(focusBefore);
    setIsPresent(true);
  });
  // What closes in the same moment has said so by now.
  useEffect(() => (open && !isPresent ? afterLayers(() => come()) : undefined), [open, isPresent]);

  const vanish = useEffectEvent(() => {
    setIsPresent(false);
    onGone?.();
  });
  useEffect(() => {
    if (!isPresent) return;
    if (open) return glide(presence, 1, 260);
    if (!isOutOfSight) return glide(presence, 0, 200, () => vanish());
    const going = setTimeout(() => vanish());
    return () => clearTimeout(going);
  }, [open, isPresent, isOutOfSight, presence]);
  useBackCloses(open && !isOutOfSight, onClose);

  if (!isSeen) return null;
  return (
    <LayerFrame onRequestClose={onClose} aria-label={inReadersForm(label)}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: presence }]}>
        {/* Not a button: the focus shall go to the panel. */}
        <View
          style={styles.fill}
          onStartShouldSetResponder={() => !!onClose && !isHeld}
          onResponderRelease={onClose}
        />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={[styles.fill, styles.open]}>
        <Leaving isLeaving={!open}>{children(presence)}</Leaving>
      </KeyboardAvoidingView>
      <Animated.View
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, { transform: [{ translateX: presence.interpolate(COVER) }] }]}
      />
      {open && <ToastLayer />}
    </LayerFrame>
  );
}

/**
 * Whoever taps twice means what they saw at the first tap. Until the panel has come, and while it leaves, a cover
 * takes what would hit something else.
 */
const COVER = { inputRange: [0, 0.99, 1], outputRange: [0, 0, -10_000] };

/** While the panel leaves it shows what it last held: its owner may already have let go of that. */
const Leaving = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, next) => next.isLeaving,
);
Leaving.displayName = 'Leaving';

/** The thin gold light at the upper edge of a panel. */
export const PanelLight = () => <View style={styles.light} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  open: { pointerEvents: 'box-none' },
  light: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 72,
    height: 2,
    borderRadius: 1,
    backgroundColor: GOLD_LINE,
  },
  shade: { backgroundColor: hexToRgba(PAINT.dusk, 0.5) },
});
