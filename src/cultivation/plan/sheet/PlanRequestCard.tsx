import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { SendButton } from '../../bar/SendButton';
import type { PlanChoices } from '../planChoices';
import {
  MOST_PLAN_DAYS,
  PLAN_APPLY_OPTIONS,
  PLAN_BASIS_OPTIONS,
  PLAN_CYCLE_OPTIONS,
  PLAN_SCHEDULE_OPTIONS,
  planDaysOf,
  type PlanApplyMode,
} from '../planOptions';

import { OptionRows } from './OptionRows';
import { PlanPanel } from './PlanPanel';

const LONGEST = 120;

type PlanRequestCardProps = {
  words: string;
  onWords: (words: string) => void;
  choices: PlanChoices;
  onChoices: (choices: Partial<PlanChoices>) => void;
  applyMode: PlanApplyMode;
  onApplyMode: (mode: PlanApplyMode) => void;
  /** A plan is in the making. */
  isBusy: boolean;
  onSend: () => void;
};

/** What kind of plan it shall be: in words, and by four choices. */
export function PlanRequestCard({
  words,
  onWords,
  choices,
  onChoices,
  applyMode,
  onApplyMode,
  isBusy,
  onSend,
}: PlanRequestCardProps) {
  const { t } = useSettings();
  const { basis, schedule, cycle, customDays } = choices;
  return (
    <PlanPanel>
      <TextBox
        multiline
        submitBehavior="blurAndSubmit"
        maxLength={LONGEST}
        value={words}
        placeholder={t('一句话说出你的需求，如：给我生成7天的养生修炼计划')}
        returnKeyType="send"
        onChangeText={onWords}
        onSubmitEditing={onSend}
        right={<SendButton disabled={isBusy || !words.trim()} onPress={onSend} />}
      />
      <Caption text={t('① 计划依据')} />
      <OptionRows
        label={t('① 计划依据')}
        options={PLAN_BASIS_OPTIONS}
        chosen={basis}
        onChoose={(key) => onChoices({ basis: key })}
      />
      <Caption text={t('② 时间安排')} />
      <OptionRows
        label={t('② 时间安排')}
        options={PLAN_SCHEDULE_OPTIONS}
        chosen={schedule}
        onChoose={(key) => onChoices({ schedule: key })}
      />
      <Caption text={t('加入任务的方式')} />
      <OptionRows
        label={t('加入任务的方式')}
        options={PLAN_APPLY_OPTIONS}
        chosen={applyMode}
        onChoose={onApplyMode}
      />
      <View style={styles.cycle}>
        <Caption text={t('③ 养生计划周期')} />
        <Text size="body" weight="700" tone="primaryDeep">
          {tpl(t, '{days} 天', { days: planDaysOf(cycle, customDays) })}
        </Text>
      </View>
      <OptionRows
        label={t('③ 养生计划周期')}
        options={PLAN_CYCLE_OPTIONS}
        chosen={cycle}
        onChoose={(key) => onChoices({ cycle: key, customDays })}
      />
      {cycle === 'custom' && <CustomDays days={customDays} onChoices={onChoices} />}
      <Text size="note" tone="sub">
        {t('说清楚体质、作息与目标，六个智能体会据此协同编排；生成的任务可勾选加入任务卡片')}
      </Text>
    </PlanPanel>
  );
}

type CustomDaysProps = { days: number; onChoices: (choices: Partial<PlanChoices>) => void };

/** While the field is empty the last number holds. */
function CustomDays({ days, onChoices }: CustomDaysProps) {
  const { t } = useSettings();
  const [typed, setTyped] = useState(String(days));
  return (
    <View style={styles.cycle}>
      <Text size="body">{t('周期天数')}</Text>
      <View style={styles.days}>
        <TextBox
          aria-label={t('周期天数')}
          inputMode="numeric"
          maxLength={2}
          value={typed}
          onChangeText={(text) => {
            const digits = text.replace(/[^0-9]/g, '').slice(0, 2);
            setTyped(digits);
            if (Number(digits) > 0)
              onChoices({ cycle: 'custom', customDays: Math.min(MOST_PLAN_DAYS, Number(digits)) });
          }}
        />
      </View>
      <Text size="body">{t('天（1-90）')}</Text>
    </View>
  );
}

const Caption = ({ text }: { text: string }) => (
  <Text role="heading" size="body" weight="700" style={styles.caption}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  caption: { flexShrink: 1, marginTop: 4 },
  cycle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  days: { width: 84 },
});
