import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { tg } from '@/i18n/translate';
import { tpl } from '@/i18n/tpl';

import { useVitalUnit } from './useVitalUnit';
import type { VitalSlot } from './vitalSlots';

type VitalPickerModalProps = {
  visible: boolean;
  /** What can be chosen from. */
  cards: readonly VitalSlot[];
  /** Null for all. */
  selected: readonly string[] | null;
  onClose: () => void;
  onSave: (keys: readonly string[] | null) => void;
};

/** Chooses the vital signs that the archive shows. */
export function VitalPickerModal({ visible, ...rest }: VitalPickerModalProps) {
  const { t } = useSettings();
  return (
    <Sheet open={visible} title={t('管理体征卡片')} onClose={rest.onClose} hasFoot>
      {/* Each opening begins with what holds. */}
      {visible ? <Choice {...rest} /> : null}
    </Sheet>
  );
}

function Choice({ cards, selected, onClose, onSave }: Omit<VitalPickerModalProps, 'visible'>) {
  const { palette, t } = useSettings();
  const { u } = useUnits();
  const unitText = useVitalUnit();
  const all = cards.map(({ key }) => key);
  const [chosen, setChosen] = useState(() => selected ?? all);
  // What is offered to others alone stays chosen, and counts for nothing here.
  const shown = all.filter((key) => chosen.includes(key));
  const isChosen = (key: string) => chosen.includes(key);
  const toggle = (key: string) =>
    setChosen(isChosen(key) ? chosen.filter((other) => other !== key) : [...chosen, key]);

  const finish = () => {
    if (!shown.length) return showAlert(tg('提示'), tg('请至少保留一项要展示的体征卡片'));
    onSave(shown.length === all.length ? null : chosen);
    onClose();
  };

  return (
    <>
      <SheetContent>
        <View style={styles.head}>
          <Text size="detail" tone="sub" style={styles.fill}>
            {tpl(t, '勾选要在实时体征监测区展示的卡片（{n}/{all}）', { n: shown.length, all: all.length })}
          </Text>
          <TextLink label={t('全选')} onPress={() => setChosen([...new Set([...chosen, ...all])])} />
        </View>
        {cards.map(({ key, icon, name, unit }) => (
          <Touch
            key={key}
            role="checkbox"
            aria-checked={isChosen(key)}
            aria-label={u(t(name))}
            onPress={() => toggle(key)}
            style={[
              styles.row,
              { borderColor: isChosen(key) ? palette.primary : palette.border },
              isChosen(key) && { backgroundColor: palette.primaryLight },
            ]}
          >
            <View
              style={[
                styles.icon,
                { backgroundColor: isChosen(key) ? palette.primary : palette.primaryLight },
              ]}
            >
              <Icon name={icon} size={17} color={isChosen(key) ? WHITE : palette.primary} />
            </View>
            <Text weight="600" style={styles.fill}>
              {u(t(name))}
              <Text size="note" tone="sub">{`  ${unitText(unit)}`}</Text>
            </Text>
            <Icon
              name={isChosen(key) ? 'checkmark-circle' : 'ellipse-outline'}
              size={21}
              tone={isChosen(key) ? 'primary' : 'dim'}
            />
          </Touch>
        ))}
      </SheetContent>
      <SheetFoot>
        <Button label={t('完成')} onPress={finish} />
      </SheetFoot>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 15,
    borderWidth: 1,
  },
  icon: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
});
