import { createStore } from 'zustand';

import { RingApi } from '@/ring/link/ringApi';

import { saveWorkout } from './exerciseApi';
import { forgetWorkout, keepWorkout, readLeftWorkout } from './leftWorkout';
import { createTrack, followPosition } from './position';
import { subscribeRingSteps } from './ringSteps';
import type { findSport } from './sports';
import {
  awake,
  takenUp,
  heartRateIn,
  newWorkout,
  paused,
  recordOf,
  resumed,
  secondsOf,
  started,
  withHeartRate,
  withSteps,
  type Workout,
} from './workout';

export const LEAST_SECONDS = 60;
const KEEP_EVERY_MS = 5000;

type SessionState = {
  workout: Workout;
  seconds: number;
  heartRate: number | null;
  /** The phone has it: it is still there after the way back. */
  isKept: boolean;
  isSaving: boolean;
  /** The last try to save it. */
  hasFailed: boolean;
  /** Saved or given up. */
  isOver: boolean;
};

/** One workout of one sport. It is kept on the phone as it goes, until it is saved or given up. */
export function createWorkoutSession(sport: NonNullable<ReturnType<typeof findSport>>) {
  const state = createStore<SessionState>(() => ({
    workout: newWorkout(sport.sport.key),
    seconds: 0,
    heartRate: null,
    isKept: false,
    isSaving: false,
    hasFailed: false,
    isOver: false,
  }));
  let isClosed = false;
  let keptAt = 0;

  function set(workout: Workout, { isKept = true } = {}) {
    const now = Date.now();
    state.setState({ workout, seconds: secondsOf(workout, now) });
    if (!isKept || isClosed || state.getState().isOver || workout.startedAt === null) return;
    keptAt = now;
    void keepWorkout(workout).then((isKept) => state.setState({ isKept }));
  }
  const change = (to: (workout: Workout, now: number) => Workout) =>
    set(to(state.getState().workout, Date.now()));
  /** What comes every moment is kept now and then. */
  const note = (to: (workout: Workout) => Workout) =>
    set(to(state.getState().workout), { isKept: Date.now() - keptAt > KEEP_EVERY_MS });

  function end() {
    state.setState({ isOver: true });
    void forgetWorkout(state.getState().workout);
  }

  return {
    state,

    /** Hears ring and steps, and takes up what was left of this sport. Gives its undoing. */
    open(): () => void {
      isClosed = false;
      void readLeftWorkout(sport.sport.key).then((left) => {
        const isFree = !isClosed && state.getState().workout.startedAt === null;
        if (left && isFree) change((_, now) => takenUp(left, now));
      });
      const events = RingApi.onMeasurement((event) => {
        const heartRate = heartRateIn(event);
        if (heartRate === undefined) return;
        state.setState({ heartRate });
        note((workout) => withHeartRate(workout, heartRate, event.type !== 'heartRate'));
      });
      const leaveSteps = subscribeRingSteps(({ steps }) => note((workout) => withSteps(workout, steps)));
      return () => {
        events.remove();
        leaveSteps();
        isClosed = true;
      };
    },

    start: () => change(started),
    pause: () => change(paused),
    resume() {
      state.setState({ hasFailed: false });
      change(resumed);
    },
    giveUp: end,
    tick: () => note((workout) => awake(workout, Date.now())),

    /** Adds up the way until the signal ends it. */
    track(signal: AbortSignal) {
      const track = createTrack();
      void followPosition((fix) => {
        const way = track.add(fix);
        if (way !== undefined) {
          note((workout) => ({ ...awake(workout, Date.now()), gpsKm: workout.gpsKm + way, isFixed: true }));
        }
      }, signal);
    },

    /** Whether it has been saved for this screen. What was not stays, paused, to be saved again. */
    async save(weightKg: number): Promise<boolean> {
      if (state.getState().isSaving) return false;
      change(paused);
      state.setState({ isSaving: true, hasFailed: false });
      try {
        await saveWorkout(recordOf(state.getState().workout, sport, weightKg, Date.now()));
        end();
        return !isClosed;
      } catch (error) {
        console.warn('[exercise] 运动没有保存', error);
        state.setState({ hasFailed: true });
        return false;
      } finally {
        state.setState({ isSaving: false });
      }
    },
  };
}
