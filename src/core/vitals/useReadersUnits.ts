import { useMemo } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { readRemembered, useRemembered } from '@/core/storage/useRemembered';

import { figureIn, inReadersUnits, keptFigure, unitAsRead } from './inReadersUnits';
import { tempUnitIn, type TempUnit } from './temperature';
import { useBloodUnit } from './useBloodUnit';

const TEMP_UNIT = '@life-archive/temp-unit';
const tempUnits = (): readonly [TempUnit, TempUnit] =>
  tempUnitIn(deviceTimeZone()) === 'F' ? ['F', 'C'] : ['C', 'F'];

/** The unit of the user's thermometer: that of the place where they are, until they choose another. */
export const useTempUnit = () => useRemembered(TEMP_UNIT, tempUnits());
export const readTempUnit = () => readRemembered(TEMP_UNIT, tempUnits());

export type Units = ReturnType<typeof useReadersUnits>;

/**
 * `asRead` for what the service tells of measured values, `figure` and `unit` for a number and a unit by themselves,
 * `kept` for what was typed.
 */
export function useReadersUnits() {
  const [blood] = useBloodUnit();
  const [temperature] = useTempUnit();
  const { t } = useSettings();
  return useMemo(() => {
    const units = { blood, temperature };
    return {
      asRead: <T>(told: T, what?: string): T => inReadersUnits({ ...units, t }, told, what),
      figure: (value: number, what: string): number => figureIn(units, what, value),
      unit: (text: string, what: string): string => unitAsRead(units, what, text),
      kept: (typed: number, what: string): number => keptFigure(units, what, typed),
    };
  }, [blood, temperature, t]);
}
