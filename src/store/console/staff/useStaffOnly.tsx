import { useEffect, useRef, useState } from 'react';

import { isStaffHere, onceStaffComes } from '@/store/account/staffPresence';

import { StaffSheet } from './StaffSheet';

export type StaffOnly = ReturnType<typeof useStaffOnly>['staffOnly'];

/** What only the store's people may do: at once while they are known to be here, else after they have shown it. */
export function useStaffOnly() {
  const [isAsking, setIsAsking] = useState(false);
  const giveUp = useRef(() => {});
  useEffect(() => () => giveUp.current(), []);
  return {
    staffOnly(work: () => void) {
      if (isStaffHere()) return work();
      giveUp.current();
      giveUp.current = onceStaffComes(() => {
        setIsAsking(false);
        work();
      });
      setIsAsking(true);
    },
    staffSheet: (
      <StaffSheet
        visible={isAsking}
        onClose={() => {
          giveUp.current();
          setIsAsking(false);
        }}
      />
    ),
  };
}
