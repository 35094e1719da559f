/*
 * Draws the choice of a clearing scope as a group of radio rows, with the number of items that
 * would go and the buttons to cancel or confirm. It holds no state: the caller passes the scope,
 * the counts, the busy flag and the error, and hears of each press through callbacks. The three
 * counts are added up into one total per scope, and that total decides whether confirming is
 * possible.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { ClearTasksScope } from '../cultivationApi';

import { DialogError, DialogHead } from './RemoveConfirmModal';

/**
 * `title` and `text` are Chinese source strings; `Scope` puts them through `t` when it draws them,
 * so the table can stand outside the component.
 */
type ScopeRow = { title: string; text: string; icon: IconName };

/**
 * The order of the keys is the order of the rows, from the least that goes to the most.
 */
const SCOPES: Record<ClearTasksScope, ScopeRow> = zh({
  custom: {
    title: '清除当前任务',
    text: '只清你自己添加的任务，保留生效中的 AI 养生计划',
    icon: 'refresh-outline',
  },
  all: { title: '清除全部任务', text: '自定义任务与生效中的 AI 养生计划一并清空', icon: 'trash-outline' },
  everything: {
    title: '清除所有任务（含基础）',
    text: '连子午流注基础任务一起清除，清除后不再自动出现，可在加号菜单恢复',
    icon: 'trash-bin-outline',
  },
});

type ClearTasksModalProps = {
  visible: boolean;
  customCount: number;
  planCount: number;
  baseCount: number;
  /**
   * When true, the `everything` row is left out and the note below the rows tells how to bring the
   * base tasks back.
   */
  baseHidden: boolean;
  scope: ClearTasksScope;
  onScopeChange: (scope: ClearTasksScope) => void;
  /**
   * While this holds, the dialog gets no close handler and the cancel button is disabled, so the
   * user cannot leave in the middle of a request by either way.
   */
  clearing: boolean;
  error?: string;
  onCancel: () => void;
  onConfirm: (scope: ClearTasksScope) => void;
};

/** Asks how much of the calendar goes. */
export function ClearTasksModal({
  visible,
  customCount,
  planCount,
  baseCount,
  baseHidden,
  scope,
  onScopeChange,
  clearing,
  error,
  onCancel,
  onConfirm,
}: ClearTasksModalProps) {
  const { t } = useSettings();
  // Each scope takes in the one before it. With 2 custom, 3 plan and 5 base tasks the totals are
  // 2, 5 and 10.
  const counts: Record<ClearTasksScope, number> = {
    custom: customCount,
    all: customCount + planCount,
    everything: customCount + planCount + baseCount,
  };
  // Hidden base tasks leave nothing more for `everything` to take than `all` does, so that row
  // goes.
  const scopes = (Object.keys(SCOPES) as ClearTasksScope[]).filter(
    (key) => key !== 'everything' || !baseHidden,
  );
  // At 0 the red line with the number is left out and the confirming button is disabled.
  const count = counts[scopes.includes(scope) ? scope : 'custom'];
  return (
    <Dialog open={visible} label={t('清除任务')} onClose={clearing ? undefined : onCancel}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <DialogHead icon="refresh-outline" title={t('清除任务')} />
        <Text size="body" tone="sub" style={styles.centred}>
          {t('请选择清除范围')}
        </Text>
        <View role="radiogroup" aria-label={t('请选择清除范围')} style={styles.scopes}>
          {scopes.map((key) => (
            <Scope key={key} row={SCOPES[key]} isChosen={key === scope} onPress={() => onScopeChange(key)} />
          ))}
        </View>
        <Text size="note" tone="sub">
          {baseHidden
            ? t('子午流注基础任务已隐藏，可在加号菜单点「恢复基础任务」找回。')
            : t('选择「清除所有任务（含基础）」会一并隐藏子午流注基础任务；其余选项保留基础任务。')}
        </Text>
        {count > 0 && (
          <Text size="body" weight="600" tone="danger" style={styles.centred}>
            {tpl(t, '本次将清除 {count} 项', { count })}
          </Text>
        )}
        <DialogError text={error} />
      </ScrollView>
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} disabled={clearing} onPress={onCancel} />
        <Button
          kind="danger"
          label={t('清除')}
          busy={clearing}
          disabled={count === 0}
          onPress={() => onConfirm(scope)}
        />
      </ButtonRow>
    </Dialog>
  );
}

/**
 * One radio row. It keeps no mark of its own: a press only reports, and the row changes when the
 * new scope comes back as `isChosen`. Colour, tint and the radio icon all follow that one flag.
 */
function Scope({ row, isChosen, onPress }: { row: ScopeRow; isChosen: boolean; onPress: () => void }) {
  const { palette, t } = useSettings();
  const tone = isChosen ? 'danger' : 'dim';
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.scope,
        { borderColor: isChosen ? palette.danger : palette.border },
        isChosen && { backgroundColor: hexToRgba(palette.danger, 0.07) },
      ]}
    >
      <Icon name={row.icon} size={20} tone={tone} />
      <View style={styles.half}>
        <Text weight="600" tone={isChosen ? 'danger' : 'text'}>
          {t(row.title)}
        </Text>
        <Text size="note" tone="sub">
          {t(row.text)}
        </Text>
      </View>
      <Icon name={isChosen ? 'radio-button-on' : 'radio-button-off'} size={20} tone={tone} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 },
  centred: { textAlign: 'center' },
  scopes: { gap: 10 },
  scope: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
  },
  half: { flex: 1 },
});
