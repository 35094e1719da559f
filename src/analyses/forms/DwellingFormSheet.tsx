/*
 * Collects five facts about a home and hands everything else to ModuleFormSheet. That sheet loads
 * the kept record, holds the values being edited and passes them with change to the function
 * below, so each control only shows a value and reports a new one for its own key. Saving trims
 * the texts, runs wrongDwelling on them and sends them if it finds nothing wrong.
 */
import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { HOUSE_TYPE_OPTIONS, NO_DWELLING, ORIENTATION_OPTIONS, wrongDwelling } from './dwellingRecord';
import { ModuleFormSheet, type ModuleFormSheetProps } from './ModuleFormSheet';

/** Where the user lives. */
export function DwellingFormSheet(sheet: ModuleFormSheetProps) {
  const { t } = useSettings();
  // The sheet's own props are spread first, so the fixed ones after them win. Both choices are
  // compared by the source words, not their translations: a kept word that is not among the
  // options marks none of them, yet still counts as filled in. The description is measured after
  // trimming, so nine characters and a trailing space are refused.
  return (
    <ModuleFormSheet
      {...sheet}
      kind="dwelling"
      icon="home-outline"
      title={t('编辑居住场所')}
      tip={t(
        '请准确描述您的居住场所，将同步更新至生命档案「地理水土 · 居处场所」卡片与详情页，并参与居处环境评分。',
      )}
      empty={NO_DWELLING}
      wrongOf={wrongDwelling}
      saved={t('居住场所信息已更新到您的生命档案')}
    >
      {({ values, change }) => (
        <>
          <Labelled required label={t('住宅类型')}>
            <Choices
              options={HOUSE_TYPE_OPTIONS}
              isChosen={(option) => option === values.houseType}
              onChoose={(houseType) => change({ houseType })}
            />
          </Labelled>
          <Labelled required label={t('房屋朝向')} hint={t('以客厅或主卧主要采光面的朝向为准')}>
            <Choices
              options={ORIENTATION_OPTIONS}
              isChosen={(option) => option === values.orientation}
              onChoose={(orientation) => change({ orientation })}
            />
          </Labelled>
          <Field
            required
            label={t('楼层采光')}
            placeholder={t('如 12层/共18层 · 南北通透全天采光')}
            maxLength={100}
            value={values.floorLight}
            onChangeText={(floorLight) => change({ floorLight })}
          />
          <Field
            required
            label={t('周边环境')}
            placeholder={t('如 临小区中心花园，绿化率约35%，距主干道200米')}
            maxLength={200}
            value={values.environment}
            onChangeText={(environment) => change({ environment })}
          />
          <Field
            required
            multiline
            label={t('居住描述')}
            placeholder={t('请准确描述居住场所：小区/楼栋位置、户型结构、通风采光、噪音、潮湿、电梯等情况')}
            hint={t('不少于 10 字，描述越准确，居处环境分析越贴合')}
            maxLength={500}
            value={values.description}
            onChangeText={(description) => change({ description })}
          />
        </>
      )}
    </ModuleFormSheet>
  );
}
