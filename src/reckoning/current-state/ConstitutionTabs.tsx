import { useState } from 'react';

import { Segments } from '@/core/form/Segments';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { CurrentState } from './currentStateApi';
import { termBeginningOn } from './dayLabels';
import { Told, NatureTab } from './NatureTab';

const TABS = zh([
  { key: 'innate', name: '先天体质' },
  { key: 'env', name: '时空环境' },
  { key: 'realtime', name: '实时生理' },
] as const);
type Tab = (typeof TABS)[number]['key'];

type ConstitutionTabsProps = { state: CurrentState; day: Date };

/** What the state comes from: the person's nature, the time and place, the body right now. */
export function ConstitutionTabs({ state, day }: ConstitutionTabsProps) {
  const { t } = useSettings();
  const [tab, setTab] = useState<Tab>('innate');
  return (
    <>
      <Segments
        areTabs
        options={TABS}
        nameOf={({ name }) => t(name)}
        isChosen={({ key }) => key === tab}
        onChoose={({ key }) => setTab(key)}
      />
      {tab === 'innate' && <NatureTab state={state} />}
      {tab === 'env' && <EnvironmentTab hour={state.currentPeriod} day={day} />}
      {tab === 'realtime' && <BodyTab hour={state.currentPeriod} isMeasured={state.isMeasured} />}
    </>
  );
}

type Hour = CurrentState['currentPeriod'];

const hourWords = (hour: Hour, t: (text: string) => string) =>
  hour && { name: t(hour.name), time: hour.time, mer: t(hour.meridian), desc: t(hour.desc) };

function EnvironmentTab({ hour, day }: { hour: Hour; day: Date }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const words = hourWords(hour, t);
  const term = termBeginningOn(day);
  return (
    <Plaque title={t('时空环境')} icon="planet-outline">
      {words && <Text>{tpl(t, '当前{name}（{time}），{mer}当令，{desc}。', words)}</Text>}
      {!!term && <Told tag={t('节气')} text={t(term)} />}
      <Button kind="quiet" label={t('查看气运预报')} onPress={router.to('/luck')} />
    </Plaque>
  );
}

function BodyTab({ hour, isMeasured }: { hour: Hour; isMeasured: boolean }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const words = hourWords(hour, t);
  return (
    <Plaque title={t('实时生理')} icon="pulse-outline">
      <Text>
        {words
          ? tpl(
              t,
              isMeasured
                ? '当前{name}{mer}当令（{time}），{desc}。戒指测得的心率、血氧已纳入解读。'
                : '当前{name}{mer}当令（{time}），{desc}。绑定曜衡戒指后，心率、血氧等实时生理指标将纳入解读。',
              words,
            )
          : t('完成一次 AI 探询后即可纳入实时解读')}
      </Text>
      <Button
        kind="quiet"
        label={t('查看生理日志')}
        onPress={router.to('/life-archive-metric', { key: 'sleep' })}
      />
    </Plaque>
  );
}
