/*
 * Builds the genetic form from the GENETIC_FIELDS table instead of writing out each input.
 * ModuleFormSheet loads and saves the values, while wrongOf turns a refusal by wrongGenetic into a
 * message.
 */
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import {
  GENETIC_FIELDS,
  geneticTexts,
  wrongGenetic,
  type GeneticTexts,
} from '@/family/genetic/geneticRecord';
import { zh } from '@/i18n/zh';

import { ModuleFormSheet, type ModuleFormSheetProps } from './ModuleFormSheet';
import { Optional } from './Optional';

const LONG = 500;
const SHORT = 100;

/** The same rule as everywhere, in this sheet's words. */
function wrongOf(texts: GeneticTexts): string | undefined {
  if (!wrongGenetic(texts)) return undefined;
  // An empty required text is reported before a bad date: if both occur, only the first message
  // shows. Any other refusal is put down to the date format.
  return GENETIC_FIELDS.some(({ key, isRequired }) => isRequired && !texts[key])
    ? zh('请完整填写样本编号、检测日期、基因型、风险评分、体质特征')
    : zh('检测日期格式应为 YYYY-MM-DD，如 2026-03-08');
}

/** The key facts of a genetic report. */
export function GeneticFormSheet(sheet: ModuleFormSheetProps) {
  const { t } = useSettings();
  // The keys of geneticTexts() decide which kept values are read back, so a field in the table
  // needs its key there too.
  return (
    <ModuleFormSheet
      {...sheet}
      kind="genetic"
      icon="git-network-outline"
      title={t('添加基因数据')}
      tip={t('录入您的基因检测报告关键信息，将同步更新至生命档案「天文运气 · 基因数据」卡片与详情页。')}
      empty={geneticTexts()}
      wrongOf={wrongOf}
      saved={t('基因数据已更新到您的生命档案')}
    >
      {({ values, change }) =>
        GENETIC_FIELDS.map(({ key, label, placeholder, isRequired, isLong }) => (
          <Field
            key={key}
            label={t(label)}
            required={isRequired}
            aside={isRequired ? undefined : <Optional />}
            placeholder={t(placeholder)}
            multiline={isLong}
            maxLength={isLong ? LONG : SHORT}
            value={values[key]}
            onChangeText={(text) => change({ [key]: text })}
          />
        ))
      }
    </ModuleFormSheet>
  );
}
