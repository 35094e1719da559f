import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'zustand';

import { ageAt } from '@/almanac/age';
import { showAlert } from '@/core/dialogs/showAlert';
import { noteCustomer, noteLeft } from '@/store/account/staffPresence';
import { onStoreLeaving, storeIdNow } from '@/store/account/storeLogin';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { customersNow, useCustomerList } from '@/store/customers/archive/customerList';
import type { StoreInquiryReport, VisitReport } from '@/store/customers/archive/visit';
import { fetchGeo } from '@/store/customers/sky/skyService';
import { isSmallChild } from '@/store/report/model/ageOfLife';
import { TO_CHILDRENS_DOCTOR } from '@/store/report/wording/smallChild';

import type { StoreDevices } from '../devices/useStoreDevices';
import type { StageCamera } from '../frame/stageCamera';
import type { Guidance } from '../speech/guidance';
import { keepVisit, reportFromInquiry, tellUnkept, visitOfSmallChild } from './customerVisit';
import { useAskBeforeClosing } from './askBeforeClosing';
import { startInquiry, type Inquiry } from './inquiry';
import { createInquiryState, takenPhotos } from './inquiryState';
import { dropGathered, endLeftInTime, findLeftInquiry, keepGathered, type LeftInquiry } from './leftInquiry';

const NOBODY = createInquiryState({ isAuto: true });

type SessionOptions = {
  guidance: Guidance;
  camera: Pick<StageCamera, 'isThere' | 'turnOn' | 'turnOff' | 'snap'>;
  /** Absent in a store without. */
  devices?: Pick<StoreDevices, 'vitals' | 'readings' | 'probePulse' | 'clear'>;
  /** A visit is filed and can be shown. */
  onReport: () => void;
};

export type CustomerSession = ReturnType<typeof useCustomerSession>;

/** Whom the store serves now: the customer, how far their session is, and the report that is shown. */
export function useCustomerSession({ guidance, camera, devices, onReport }: SessionOptions) {
  const [customerId, setCustomerId] = useState<string>();
  const known = useCustomerList().find(({ id }) => id === customerId);
  const [report, setReport] = useState<VisitReport | null>(null);
  const [inquiry, setInquiry] = useState<Inquiry | null>(null);
  const latestDevices = useRef(devices);
  useEffect(() => {
    latestDevices.current = devices;
  });
  useEffect(() => void endLeftInTime(), []);
  useEffect(() => {
    if (!inquiry) return;
    void latestDevices.current?.probePulse();
    const stopKeeping = keepGathered(inquiry);
    return () => {
      stopKeeping();
      inquiry.end();
    };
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
  useAskBeforeClosing(isOpen);
  // Staff may have signed the mirror in again on the way: the visit goes on with the customer alone.
  useEffect(() => {
    if (isRunning) noteCustomer(customerId);
  }, [isRunning, customerId]);
  // A login that has run out hides the customer only until staff have renewed it.
  const customer = known ?? (isOpen ? inquiry?.customer : undefined);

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

  const fileVisit = (id: string, visit: VisitReport) => {
    noteCustomer(id);
    setReport(visit);
    void keepVisit(id, visit).then((isKept) => isKept || tellUnkept());
    onReport();
  };

  const endInquiry = () => {
    if (isOpen) void dropGathered();
    setInquiry(null);
  };

  /** The customer has what they came for. */
  const finish = () => {
    guidance.forget();
    endInquiry();
    if (customerId) noteLeft(customerId);
    turnTo(undefined);
    setReport(null);
    camera.turnOff();
  };

  const leaveFormerStore = useEffectEvent(({ isLoggedOut }: { isLoggedOut: boolean }) => {
    if (isLoggedOut) return finish();
    // A login that has run out may be renewed: until then the customer is hidden, and what was said of them.
    if (!storeIdNow()) return isOpen || guidance.forget();
    if (!customersNow().some(({ id }) => id === customerId)) finish();
  });
  useEffect(() => onStoreLeaving((leaving) => leaveFormerStore(leaving)), []);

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
      if (isSmallChild({ age: ageAt(served.birth, new Date()) })) {
        turnTo(served.id);
        fileVisit(served.id, visitOfSmallChild(Date.now()));
        return guidance.say(`${TO_CHILDRENS_DOCTOR}。`);
      }
      isStarting.current = true;
      const found = inquiry ? null : await findLeftInquiry(served.id);
      const left = found && (await isWanted(found)) ? found : null;
      const mayStart = (await camera.turnOn()) && isStarting.current;
      isStarting.current = false;
      if (!mayStart) return;
      turnTo(served.id);
      setReport(null);
      const readRing = () => latestDevices.current?.vitals ?? null;
      const file = (result: StoreInquiryReport) =>
        fileVisit(served.id, {
          ...reportFromInquiry(result, { at: Date.now(), ring: readRing() }),
          readings: latestDevices.current?.readings(),
        });
      if (!left) await dropGathered();
      setInquiry(
        startInquiry({
          customer: served,
          guidance,
          hasCamera: camera.isThere,
          snap: camera.snap,
          readRing,
          isAuto: state.isAuto,
          left,
          onReport: file,
        }),
      );
    },

    /** Gives the session up. */
    cancel() {
      guidance.say('这轮先到这里。');
      endInquiry();
      camera.turnOff();
    },

    finish,
  };
}

const isWanted = (left: LeftInquiry) =>
  new Promise<boolean>((resolve) => {
    const [photos, { answers }] = [takenPhotos(left), left];
    const gathered = [
      photos.length > 0 && `${photos.length} 张照片`,
      answers.length > 0 && `${answers.length} 个回答`,
    ];
    showAlert('接着上一轮？', `上一轮停在半路，已有 ${gathered.filter(Boolean).join('和 ')}。`, [
      { text: '重新开始', style: 'destructive', onPress: () => resolve(false) },
      { text: '接着做', style: 'cancel', onPress: () => resolve(true) },
    ]);
  });
