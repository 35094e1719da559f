import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { changeDevice, useDevices, type DeviceRecord } from '@/core/devices/deviceRecords';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';
import type { ScaleReading } from '@/native/scale/bodyScaleModule';

import { recordMoment } from './bodyRecord';
import { addBodyRecord } from './bodyRecordsApi';
import { createWeighingOwner, createWeightUploads, followScale, isSameWeight, isWeighing } from './liveScale';

/** Records carry it as it stands, and screens translate it. */
const SOURCE = zh('智能体脂秤');

const isScale = ({ model, name }: DeviceRecord) => model === 'i31' || name.includes('体脂秤');

type Weighing = { weight: number; memberName: string };
type Outcome = Weighing & { state: 'sending' | 'kept' | 'failed' };

/** What the bound scale shows now. Each weight that settles is kept for this member. */
export function useLiveScale(memberName: string) {
  const { data: devices = [] } = useDevices();
  const scale = devices.find(isScale);
  const address = scale?.address ?? '';
  const [shown, setShown] = useState<ScaleReading & Weighing>();
  const [outcome, setOutcome] = useState<Outcome>();
  const [isScanning, setIsScanning] = useState(false);

  const [ownerOf] = useState(createWeighingOwner);
  const [uploads] = useState(createWeightUploads);
  const keep = async (weighing: Weighing, options?: { isAsked: boolean }) => {
    const send = (weight: number, since: Date) =>
      addBodyRecord({ ...recordMoment(since), weight, memberName: weighing.memberName, source: SOURCE });
    setOutcome({ ...weighing, state: await uploads.take(weighing, send, options) });
  };
  const hear = useEffectEvent((reading: ScaleReading) => {
    const next = { ...reading, memberName: ownerOf(reading, memberName) };
    setShown(next);
    if (address && isWeighing(reading)) void keep(next);
  });

  const isBound = !!scale;
  // Below another screen nobody sees whose weight it would become.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isBound || !isFocused) return;
    const end = new AbortController();
    void followScale({
      address,
      onReading: (next) => hear(next),
      onScan: () => setIsScanning(true),
      signal: end.signal,
    });
    return () => {
      end.abort();
      setIsScanning(false);
    };
  }, [isBound, isFocused, address, memberName]);

  const reading = shown?.memberName === memberName ? shown : undefined;
  const isTold =
    reading?.stabilized && outcome?.memberName === memberName && isSameWeight(reading.weight, outcome.weight);
  const confirmation = useWrite(async () => {
    if (!scale || !reading) return;
    await changeDevice(scale.id, { address: reading.address });
    await keep(reading, { isAsked: true });
  });
  return {
    isBound,
    isScanning,
    reading,
    state: isTold ? outcome.state : undefined,
    keepAgain: () => reading && keep(reading, { isAsked: true }),
    /** A scale that was bound without a search may be any that is near by, until somebody has stood on it. */
    confirmation: isBound && !address && reading && isWeighing(reading) ? confirmation : undefined,
  };
}
