/*
 * Guides somebody through mixing a blend: a purpose, the oils with their drops, a carrier, then
 * the request to the server. Choosing a purpose may fill in recommended oils, which can be changed
 * before mixing. The finished blend is kept here for the result box and passed up through onBlend,
 * so that the screen shows it as its main blend. Saving goes through a sheet for the name, and the
 * result counts as saved once that sheet says so. The rules on picks and drops come from the
 * blending module.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { TintedChip } from '@/core/screen/marks/elementParts';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';

import { createCustomBlend } from './aromaApi';
import type {
  AromaBaseOil,
  AromaHealthContext,
  AromaOil,
  AromaPurpose,
  AromaScene,
  MadeBlend,
} from './aromaRecords';
import { BlenderResult } from './BlenderResult';
import {
  chosenOils,
  FEWEST_OILS,
  MOST_DROPS,
  recommendedPicks,
  toggledPick,
  totalOf,
  type OilPicks,
} from './blending';
import { FormulaNameSheet } from './FormulaNameSheet';
import { OilPicker } from './OilPicker';

type CustomBlenderProps = {
  oils: readonly AromaOil[];
  baseOils: readonly AromaBaseOil[];
  /**
   * Null and undefined are treated alike: the health choices give way to a hint, and the scenes
   * can still be used.
   */
  health: AromaHealthContext | null | undefined;
  scenes: readonly AromaScene[];
  onBlend: (made: MadeBlend) => void;
};

/**
 * Stands in for the carrier when the list has not arrived by the time the blender mounts.
 */
const FIRST_BASE = 'sweet-almond';

/** Somebody's own blend: what it is for, which oils, in which carrier. */
export function CustomBlender(props: CustomBlenderProps) {
  const { t } = useSettings();
  const { oils, baseOils, onBlend } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [purpose, setPurpose] = useState<AromaPurpose>();
  // Maps an oil's id to its drops. The number of keys is taken as the number of oils, so an oil
  // that is removed has to lose its key and not just drop to zero.
  const [picks, setPicks] = useState<OilPicks>({});
  // The initial value is read on the first render alone; a list that arrives later does not change
  // the choice. If the chosen id is not in the list, no option is marked and the description stays
  // blank.
  const [baseOil, setBaseOil] = useState(baseOils.at(0)?.id ?? FIRST_BASE);
  const [made, setMade] = useState<MadeBlend>();
  // Holds the very object that was saved, not a copy: the result box counts as saved when this and
  // made are the same object.
  const [saved, setSaved] = useState<MadeBlend>();
  /** Stays with the blend for which it was opened, also when a new one arrives meanwhile. */
  const [naming, setNaming] = useState<{ made: MadeBlend; isOpen: boolean }>();

  // The purpose comes in as an argument, so a result keeps the one it was mixed for, even if
  // another is tapped while the request runs. When the request fails, neither setMade nor onBlend
  // is reached, and the last result stays.
  const synthesis = useWrite(
    async (wanted: AromaPurpose) => {
      setSaved(undefined);
      // The picks are resolved against the catalogue first, and the drops are then read back by
      // id. An oil picked with 3 drops is sent as its oilId with drops 3.
      const selections = chosenOils(picks, oils).map(({ id }) => ({ oilId: id, drops: picks[id] }));
      const blend = await createCustomBlend({ selections, baseOil, purpose: wanted.label });
      // One object serves both the result box and the screen. Saving compares by identity, so
      // building it twice would break that test.
      const result = { blend, purpose: wanted };
      setMade(result);
      onBlend(result);
    },
    { otherwise: '网络异常，请稍后重试', onFailure: (reason) => showAlert(t('合成失败'), t(reason)) },
  );

  // Recommended oils replace the current picks, including drops set by hand. A purpose without
  // recommendations leaves the picks alone, so the user's own selection survives the change.
  const choosePurpose = (wanted: AromaPurpose, recommend: readonly string[] = []) => {
    setPurpose(wanted);
    if (recommend.length > 0) setPicks(recommendedPicks(recommend, oils));
  };
  const toggleOil = (id: string) => {
    // A falsy result means that the oil could not be added, and the picks stay as they are.
    // Removing the last oil gives an empty object, which is truthy and so is stored without an
    // alert.
    const changed = toggledPick(picks, id);
    if (changed) setPicks(changed);
    else showAlert(t('提示'), t('至多选择 6 种精油，贪多反而气味浑浊'));
  };
  // The drops are checked here and not by disabling the button, so that the user learns why. Three
  // oils with 6 drops each make 18, which is over the 15 named in the alert, and no request is
  // sent. A total equal to MOST_DROPS passes.
  const synthesize = () => {
    const total = totalOf(picks);
    if (total > MOST_DROPS) {
      return showAlert(
        t('超出安全浓度'),
        tpl(t, '总滴数 {n} 滴超出 10ml 基底油上限 15 滴，请酌减', { n: total }),
      );
    }
    // The button is already disabled without a purpose; the test here also narrows the type for
    // run.
    return purpose && synthesis.run(purpose);
  };

  // The naming sheet stands outside the folded part, so folding the blender does not take it away.
  // Closing it flips isOpen and keeps the blend, so the sheet still has something to draw. onSaved
  // marks the blend the sheet was opened for: if a newer one has arrived meanwhile, that one still
  // shows as unsaved.
  return (
    <Pane>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <Icon name="flask-outline" size={22} tone="primaryDeep" />
        <Text size="heading" weight="700" style={styles.title}>
          {t('智能调香台')}
        </Text>
        <Text size="note" tone="sub">
          {isOpen ? t('收起') : t('定目的 · 亲手配伍')}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </Touch>
      {isOpen && (
        <>
          <Step place={1} title={t('调什么香')} />
          <PurposeChoice {...props} chosen={purpose} onChoose={choosePurpose} />
          <Step place={2} title={t('选精油')} hint={t('2-6 种，每种 1-6 滴')} />
          <OilPicker oils={oils} picks={picks} onToggle={toggleOil} onPicks={setPicks} />
          <Step place={3} title={t('选基底油')} />
          <Choices
            label={t('选基底油')}
            options={baseOils}
            nameOf={({ label }) => label.replace(' 10ml', '')}
            isChosen={({ id }) => id === baseOil}
            onChoose={({ id }) => setBaseOil(id)}
          />
          <Text size="note" tone="sub">
            {baseOils.find(({ id }) => id === baseOil)?.desc}
          </Text>
          <Button
            icon="sparkles-outline"
            label={t('气味引擎合成香方')}
            busy={synthesis.isBusy}
            disabled={!purpose || Object.keys(picks).length < FEWEST_OILS}
            onPress={synthesize}
          />
          {made && (
            <BlenderResult
              made={made}
              isSaved={saved === made}
              onSave={() => setNaming({ made, isOpen: true })}
            />
          )}
        </>
      )}
      {naming && (
        <FormulaNameSheet
          open={naming.isOpen}
          made={naming.made}
          onSaved={() => setSaved(naming.made)}
          onClose={() => setNaming({ ...naming, isOpen: false })}
        />
      )}
    </Pane>
  );
}

const Step = ({ place, title, hint }: { place: number; title: string; hint?: string }) => (
  <View style={styles.step}>
    <Text size="title" weight="700" tone="primary">
      {place}
    </Text>
    <Text weight="700">{title}</Text>
    {hint && (
      <Text size="note" tone="sub">
        {hint}
      </Text>
    )}
  </View>
);

/**
 * recommend may be left out, and choosePurpose then takes it as an empty list.
 */
type PurposeChoiceProps = Pick<CustomBlenderProps, 'health' | 'scenes'> & {
  chosen: AromaPurpose | undefined;
  onChoose: (purpose: AromaPurpose, recommend?: readonly string[]) => void;
};

/**
 * Offers two groups of chips, by health and by scene, over a single choice: picking in one group
 * clears the mark in the other.
 */
function PurposeChoice({ health, scenes, chosen, onChoose }: PurposeChoiceProps) {
  const { t } = useSettings();
  // Builds a chip for either group. Type and label are compared together, so a focus and a scene
  // with the same label are not both marked. The chosen purpose keeps just these two fields; the
  // recommended oils go along separately.
  const chip = (
    type: AromaPurpose['type'],
    row: { key: string; label: string; recommend?: string[] },
    note: string,
  ) => (
    <TintedChip
      key={row.key}
      label={row.label}
      note={note}
      isChosen={chosen?.type === type && chosen.label === row.label}
      onPress={() => onChoose({ type, label: row.label }, row.recommend)}
    />
  );
  // The summary of the health record and its chips appear together or not at all. The hint in
  // their place covers both loading and having no record, as the two cannot be told apart here.
  return (
    <>
      <Text size="detail" weight="600">
        {t('按当前健康')}
        {health && (
          <Text size="note" weight="400" tone="sub">
            {`  ${tpl(t, '{con} · 精{jing} 气{qi} 神{shen} · {el}弱', {
              con: t(health.constitution),
              jing: health.jing,
              qi: health.qi,
              shen: health.shen,
              el: t(health.weakestElement),
            })}`}
          </Text>
        )}
      </Text>
      {health ? (
        <View role="radiogroup" aria-label={t('按当前健康')} style={styles.chips}>
          {health.focuses.map((focus) => chip('health', focus, focus.basis))}
        </View>
      ) : (
        <Text size="note" tone="sub">
          {t('健康档案数据加载中或暂无数据，可先按使用场景调香')}
        </Text>
      )}
      <Text size="detail" weight="600">
        {t('按使用场景')}
      </Text>
      <View role="radiogroup" aria-label={t('按使用场景')} style={styles.chips}>
        {scenes.map((scene) => chip('scene', scene, scene.desc))}
      </View>
      {chosen && (
        <Announced size="note" tone="primaryDeep">
          {tpl(t, '调香目的：{label}（已按推荐预选精油，可自由调整）', { label: t(chosen.label) })}
        </Announced>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  step: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginTop: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
