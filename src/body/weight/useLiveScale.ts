import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { useDevices, type DeviceRecord } from '@/devices/deviceRecords';
import { zh } from '@/i18n/zh';
import type { ScaleReading } from '@/native/scale/bodyScaleModule';

import { recordMoment } from './bodyRecord';
import { addBodyRecord } from './bodyRecordsApi';
import { createWeightUploads, followScale, isSameWeight } from './liveScale';

/** Records carry it as it stands, and screens translate it. */
const SOURCE = zh('智能体脂秤');

const isScale = ({ model, name }: DeviceRecord) => model === 'i31' || name.includes('体脂秤');

/** What the bound scale shows now. Each weight that settles is kept for this member. */
export function useLiveScale(memberName: string) {
  const { data: devices = [] } = useDevices();
  const scale = devices.find(isScale);
  const address = scale?.address ?? '';
  const [reading, setReading] = useState<ScaleReading>();
  const [keptWeight, setKeptWeight] = useState(0);
  const [isScanning, setIsScanning] = useState(false);

  const [uploads] = useState(createWeightUploads);
  const hear = useEffectEvent(async (next: ScaleReading) => {
    setReading(next);
    const isKept = await uploads.take(next, (weight) =>
      addBodyRecord({ ...recordMoment(new Date()), weight, memberName, source: SOURCE }),
    );
    if (isKept) setKeptWeight(next.weight);
  });

  const isBound = !!scale;
  // Below another screen nobody sees whose weight it would become.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isBound || !isFocused) return;
    const end = new AbortController();
    void followScale({
      address,
      onReading: (next) => void hear(next),
      onScan: () => setIsScanning(true),
      signal: end.signal,
    });
    return () => {
      end.abort();
      setIsScanning(false);
    };
  }, [isBound, isFocused, address, memberName]);

  return {
    isBound,
    isScanning,
    reading,
    isKept: !!reading?.stabilized && isSameWeight(reading.weight, keptWeight),
  };
}
