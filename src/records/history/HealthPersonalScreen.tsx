import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { PersonalHistory } from '@/core/profiles/healthHistory';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { HistorySection, SelectRow, YesNoRadio } from './editorParts';
import { RecordEditor } from './RecordEditor';

type TextField = Exclude<keyof PersonalHistory, 'hasDrinking' | 'hasSmoking'>;
type Habit = {
  title: string;
  has: 'hasDrinking' | 'hasSmoking';
  /** Without options it is a question of yes or no. */
  rows: readonly { label: string; field: TextField; options?: readonly string[]; isOptional?: boolean }[];
};

const FOR_YEARS = zh(['1年以下', '1-3年', '3-5年', '5-10年', '10年以上']);

const HABITS: readonly Habit[] = zh([
  {
    title: '饮酒史',
    has: 'hasDrinking',
    rows: [
      { label: '饮酒年数', field: 'drinkingYears', options: FOR_YEARS },
      {
        label: '饮酒频率',
        field: 'drinkingFrequency',
        options: ['偶尔', '每周1-2次', '每周3-5次', '每天'],
      },
      {
        label: '平均每日饮酒量',
        field: 'drinkingAmount',
        options: ['少量（1-2杯）', '中等（3-4杯）', '大量（5杯以上）'],
      },
      { label: '是否戒酒', field: 'drinkingQuit' },
      {
        label: '饮酒类型',
        field: 'drinkingType',
        options: ['啤酒', '葡萄酒', '白酒', '黄酒', '其他'],
        isOptional: true,
      },
    ],
  },
  {
    title: '吸烟史',
    has: 'hasSmoking',
    rows: [
      { label: '吸烟年数', field: 'smokingYears', options: FOR_YEARS },
      {
        label: '平均每日吸烟量',
        field: 'smokingAmount',
        options: ['少量（1-5支）', '中等（6-10支）', '大量（11支以上）'],
      },
      { label: '是否戒烟', field: 'smokingQuit' },
    ],
  },
]);

/** The one after the present choice, from the first again after the last; a text of another time leads to the first. */
export const nextOption = (options: readonly string[], value: string): string =>
  options[(options.indexOf(value) + 1) % options.length];

/** Drinking and smoking. */
export function HealthPersonalScreen() {
  const { t } = useSettings();
  const { memberId, memberName } = useSafeSearchParams<'/life-archive-health-personal'>();
  return (
    <RecordEditor
      kind="personal"
      memberId={memberId}
      title={t('编辑个人史')}
      subtitle={
        memberName
          ? tpl(t, '正在编辑「{name}」的个人史', { name: memberName })
          : t('完善您的健康史信息，以获得专属健康建议')
      }
    >
      {({ values, change }) =>
        HABITS.map(({ title, has, rows }) => (
          <HistorySection
            key={has}
            title={t(title)}
            value={values[has]}
            onValueChange={(value) => change({ [has]: value })}
          >
            {rows.map(({ label, field, options, isOptional }) =>
              options ? (
                <SelectRow
                  key={field}
                  required={!isOptional}
                  label={t(label)}
                  value={values[field]}
                  placeholder="请选择"
                  onSelect={() => change({ [field]: nextOption(options, values[field]) })}
                />
              ) : (
                <YesNoRadio
                  key={field}
                  required
                  label={t(label)}
                  value={values[field]}
                  onChange={(value) => change({ [field]: value })}
                />
              ),
            )}
          </HistorySection>
        ))
      }
    </RecordEditor>
  );
}
