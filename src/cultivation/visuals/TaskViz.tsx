import type { ComponentType } from 'react';

import type { TaskDetail, TaskVizSpec } from '../cultivationTask';

import { AcupointMap } from './AcupointMap';
import { BreathWave } from './BreathWave';
import { ColorRatio } from './ColorRatio';
import { MealCard } from './MealCard';
import { MoveDeck } from './MoveDeck';
import { SleepBar } from './SleepBar';
import { SpecSummary } from './SpecSummary';

const DRAWINGS: Readonly<Record<string, ComponentType<{ detail: TaskDetail }>>> = {
  mealCard: MealCard,
  sleepBar: SleepBar,
  colorRatio: ColorRatio,
  acupointMap: AcupointMap,
  breathWave: BreathWave,
  moveDeck: MoveDeck,
};

/** A practice at a glance. */
export function TaskViz({ viz, detail = {} }: { viz: TaskVizSpec; detail?: TaskDetail }) {
  const Drawing = viz.type && Object.hasOwn(DRAWINGS, viz.type) ? DRAWINGS[viz.type] : undefined;
  return Drawing ? <Drawing detail={detail} /> : <SpecSummary viz={viz} detail={detail} />;
}
