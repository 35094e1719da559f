/*
 * Fills the shared form sheet with questions about eating: one staple, several tastes and three
 * optional texts. ModuleFormSheet hands the current values and a change function to the render
 * function; each control reads its value from there and passes back just its own field. The empty
 * record, the check and the words after saving go in as props.
 */
import { Choices, toggled } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { MOST_TASTES, NO_DIET, STAPLE_OPTIONS, TASTE_OPTIONS, wrongDiet } from './dietRecord';
import { ModuleFormSheet, type ModuleFormSheetProps } from './ModuleFormSheet';
import { Optional } from './Optional';

/** How the user eats. */
export function DietFormSheet(sheet: ModuleFormSheetProps) {
  const { t } = useSettings();
  // The caller's props are spread first, so the settings given here win over any of the same name.
  return (
    <ModuleFormSheet
      {...sheet}
      kind="diet"
      icon="restaurant-outline"
      title={t('编辑饮食偏好')}
      tip={t(
        '饮食偏好不由定位决定——北方人到南方，仍可能日日吃面。请如实填写您的饮食习惯，将同步更新至生命档案「地理水土 · 物产饮食」卡片与详情页。',
      )}
      empty={NO_DIET}
      wrongOf={wrongDiet}
      saved={t('饮食偏好已更新到您的生命档案')}
    >
      {({ values, change }) => {
        const choose = (option: string) => {
          // The list as it would be after the tap; values.taste stays as it is unless the next
          // line accepts the change.
          const taste = toggled(values.taste, option);
          // A tap that would lengthen the list past the limit is ignored, while one that shortens
          // it passes even if the list is still too long. With a limit of 6, a seventh taste is
          // dropped, as 7 is neither within 6 nor below the old length of 6; a list that came in
          // with 8 can still shrink to 7.
          if (taste.length <= MOST_TASTES || taste.length < values.taste.length) change({ taste });
        };
        return (
          <>
            <Labelled required label={t('主食习惯')}>
              <Choices
                options={STAPLE_OPTIONS}
                isChosen={(option) => option === values.staples}
                onChoose={(staples) => change({ staples })}
              />
            </Labelled>
            <Labelled required label={t('口味偏好')} hint={t('可多选（至多 6 项），按日常实际口味选择')}>
              <Choices
                several
                options={TASTE_OPTIONS}
                isChosen={(option) => values.taste.includes(option)}
                onChoose={choose}
              />
            </Labelled>
            <Field
              label={t('口味来源')}
              aside={<Optional />}
              placeholder={t('如 山西人，从小吃面长大；祖籍四川，无辣不欢')}
              hint={t('家乡与成长经历决定了真实的饮食偏好')}
              maxLength={60}
              value={values.hometown}
              onChangeText={(hometown) => change({ hometown })}
            />
            <Field
              label={t('饮食禁忌')}
              aside={<Optional />}
              placeholder={t('如 海鲜过敏、忌生冷、不吃香菜、乳糖不耐')}
              maxLength={120}
              value={values.avoid}
              onChangeText={(avoid) => change({ avoid })}
            />
            <Field
              multiline
              label={t('饮食补充')}
              aside={<Optional />}
              placeholder={t('如 北方人定居南方，仍每日吃面；早餐必须有热粥；应酬多时会吃辣，平日偏咸酸口')}
              hint={t('补充三餐规律、在外就餐频率、特殊饮食习惯等')}
              maxLength={300}
              value={values.description}
              onChangeText={(description) => change({ description })}
            />
          </>
        );
      }}
    </ModuleFormSheet>
  );
}
