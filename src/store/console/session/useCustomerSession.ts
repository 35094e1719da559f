import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';

import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { useCustomerList } from '@/store/customers/archive/customerList';
import type { StoreInquiryReport, VisitReport } from '@/store/customers/archive/visit';
import { fetchGeo } from '@/store/customers/sky/skyService';

import type { StoreDevices } from '../devices/useDevices';
import type { Guidance } from '../speech/guidance';
import { keepVisit, reportFromInquiry, tellUnkept } from './customerVisit';
import { startInquiry, type Inquiry } from './inquiry';
import { createInquiryState } from './inquiryState';

const NOBODY = createInquiryState({ isAuto: true });

type SessionOptions = {
  guidance: Guidance;
  camera: { turnOn: () => Promise<boolean>; turnOff: () => void; snap: () => Promise<string | null> };
  /** Absent in a store without. */
  devices?: Pick<StoreDevices, 'vitals' | 'probePulse' | 'clear'>;
  /** A visit is filed and can be shown. */
  onReport: () => void;
};

export type CustomerSession = ReturnType<typeof useCustomerSession>;

/** Whom the store serves now: the customer, how far their session is, and the report that is shown. */
export function useCustomerSession({ guidance, camera, devices, onReport }: SessionOptions) {
  const [customerId, setCustomerId] = useState<string>();
  const customer = useCustomerList().find(({ id }) => id === customerId);
  const [report, setReport] = useState<VisitReport | null>(null);
  const [inquiry, setInquiry] = useState<Inquiry | null>(null);
  const latestDevices = useRef(devices);
  useEffect(() => {
    latestDevices.current = devices;
  });
  useEffect(() => {
    if (!inquiry) return;
    void latestDevices.current?.probePulse();
    return inquiry.end;
  }, [inquiry]);

  /** The system asks about the camera: staff may tap again or leave the console meanwhile. */
  const isStarting = useRef(false);
  useEffect(
    () => () => {
      isStarting.current = false;
    },
    [],
  );

  const state = useStore(inquiry?.state ?? NOBODY);
  const progress = inquiry && state;
  const isOpen = progress !== null && progress.phase !== 'done';
  const isRunning = isOpen && !progress.failure;

  const place = customer?.currentPlace || customer?.birthPlace;
  useEffect(() => {
    if (!customerId || !report || report.geo || !place) return;
    let isOver = false;
    void fetchGeo(place).then((geo) => {
      if (isOver || !geo) return;
      setReport({ ...report, geo });
      void keepVisit(customerId, { ...report, geo });
    });
    return () => {
      isOver = true;
    };
  }, [customerId, report, place]);

  /** The next customer's report may open at once, and must find nothing that was read from this one. */
  const turnTo = (id?: string) => {
    if (customerId && id !== customerId) devices?.clear();
    setCustomerId(id);
  };

  return {
    customer,
    report,
    inquiry,
    progress,
    /** Until a session has ended, nobody else can be received. */
    isOpen,
    isRunning,

    /** Turns to a customer, or to none, and to a report of theirs. */
    select(id?: string, shown: VisitReport | null = null) {
      if (isOpen) return;
      if (id !== customerId) guidance.forget();
      turnTo(id);
      setReport(shown);
    },

    async start(served: VirozaCustomer) {
      if (isRunning || isStarting.current) return;
      isStarting.current = true;
      const mayStart = (await camera.turnOn()) && isStarting.current;
      isStarting.current = false;
      if (!mayStart) return;
      turnTo(served.id);
      setReport(null);
      const readRing = () => latestDevices.current?.vitals ?? null;
      const file = (result: StoreInquiryReport) => {
        const visit = reportFromInquiry(result, { at: Date.now(), ring: readRing() });
        setReport(visit);
        void keepVisit(served.id, visit).then((isKept) => isKept || tellUnkept());
        onReport();
      };
      setInquiry(
        startInquiry({
          customer: served,
          guidance,
          snap: camera.snap,
          readRing,
          isAuto: state.isAuto,
          onReport: file,
        }),
      );
    },

    /** Gives the session up. */
    cancel() {
      guidance.say('这轮先到这里。');
      setInquiry(null);
      camera.turnOff();
    },

    /** The customer has what they came for. */
    finish() {
      guidance.forget();
      setInquiry(null);
      turnTo(undefined);
      setReport(null);
      camera.turnOff();
    },
  };
}
