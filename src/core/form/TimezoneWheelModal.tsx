import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BIRTH_TIME_ZONES } from '@/almanac/birthSelection';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { TYPE } from '@/core/theme/type';

import { zoneIn } from './birthWords';
import { ConfirmRow } from './ConfirmRow';
import { WHEEL_ITEM_H, WheelColumn } from './Wheel';
import { wheelBand } from './wheelBand';

type TimezoneWheelModalProps = {
  visible: boolean;
  initialIndex: number;
  onCancel: () => void;
  onConfirm: (index: number) => void;
};

/** Where on earth the clock stood by which a birth is told. */
export function TimezoneWheelModal({ visible, ...choice }: TimezoneWheelModalProps) {
  const { t } = useSettings();
  return (
    <Sheet open={visible} title={t('出生地时区')} onClose={choice.onCancel} hasFoot>
      <ZoneWheel {...choice} />
    </Sheet>
  );
}

const ROWS = 5;

function ZoneWheel({ initialIndex, onCancel, onConfirm }: Omit<TimezoneWheelModalProps, 'visible'>) {
  const { t, resolvedLanguage } = useSettings();
  const labels = BIRTH_TIME_ZONES.map((zone) => zoneIn(zone, 'label', resolvedLanguage));
  const [index, setIndex] = useState(initialIndex);
  return (
    <>
      <SheetContent>
        <View>
          <View style={[wheelBand.band, styles.band]} />
          <WheelColumn
            label={t('出生地时区')}
            data={labels}
            index={index}
            onChange={setIndex}
            flex={0}
            visibleCount={ROWS}
            fontSize={TYPE.heading}
          />
        </View>
      </SheetContent>
      <SheetFoot>
        <ConfirmRow onCancel={onCancel} onConfirm={() => onConfirm(index)} />
      </SheetFoot>
    </>
  );
}

const styles = StyleSheet.create({ band: { top: 2 * WHEEL_ITEM_H } });
