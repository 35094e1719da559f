import { Choices } from '@/core/form/Choices';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Resource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { HealingCatalog, HealingPick } from '../healingRecords';
import type { MusicMaking } from '../useMusicMaking';

import { DiagnosisCard } from './DiagnosisCard';
import { DiagnosisForm } from './DiagnosisForm';
import { PickCard } from './PickCard';
import { SceneGrid, SeasonChoice } from './SceneChoice';
import { SoundOptions } from './SoundOptions';
import { enteringMode, LENGTHS, MODE_NAMES, MODES, wishFor, type useStudioChoices } from './studioChoices';
import { useDiagnosis } from './useDiagnosis';

type StudioProps = ReturnType<typeof useStudioChoices> & {
  catalog: Resource<HealingCatalog>;
  pick: HealingPick | undefined;
  making: MusicMaking;
};

/** Where music is made to order: by how one is today, by an element, by the season or for an occasion. */
export function Studio({ catalog, pick, making, choices, choose }: StudioProps) {
  const { t } = useSettings();
  const form = useDiagnosis();
  const { diagnosis } = form;
  const { mode, scene } = choices;
  const compose = () => {
    const wish = wishFor(choices, { diagnosis, pick });
    return wish && making.compose(wish);
  };
  const chooseScene = (key: string) => choose({ scene: key });
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('智能调音室')}
      </Text>
      <Text size="detail" tone="sub">
        {t('场景 × 曲调 × 乐器 × 风格 × 赫兹调音，现场合成你的专属疗愈音乐（建议佩戴耳机）')}
      </Text>
      <Segments
        label={t('智能调音室')}
        options={MODES}
        nameOf={(one) => t(MODE_NAMES[one])}
        isChosen={(one) => one === mode}
        onChoose={(one) => choose(enteringMode(one, catalog.data))}
      />
      <Loaded resource={catalog}>
        {(all) =>
          mode === 'constitution' ? (
            <DiagnosisForm catalog={all} form={form} />
          ) : (
            <>
              {mode === 'solar-term' ? (
                <SeasonChoice catalog={all} chosen={scene} onChoose={chooseScene} />
              ) : (
                <SceneGrid catalog={all} mode={mode} chosen={scene} onChoose={chooseScene} />
              )}
              <SoundOptions catalog={all} choices={choices} onChoose={choose} />
            </>
          )
        }
      </Loaded>
      {mode === 'constitution' && (
        <>
          {diagnosis && <DiagnosisCard diagnosis={diagnosis} />}
          {pick && <PickCard pick={pick} isOutdone={!!diagnosis} />}
        </>
      )}
      <Choices
        label={t('时长')}
        options={LENGTHS}
        nameOf={(seconds) => tpl(t, '{n} 秒', { n: seconds })}
        isChosen={(seconds) => seconds === choices.durationSec}
        onChoose={(durationSec) => choose({ durationSec })}
      />
      <Button
        icon="musical-notes"
        label={mode === 'constitution' && diagnosis ? t('按方合成音乐') : t('合成音乐')}
        busy={!!making.making.studio}
        onPress={compose}
      />
    </Pane>
  );
}
