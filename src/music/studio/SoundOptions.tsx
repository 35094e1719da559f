import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedChip } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { tpl } from '@/i18n/tpl';
import { withUnit } from '@/i18n/units';

import type { HealingCatalog } from '../healingRecords';

import type { StudioChoices } from './studioChoices';

type SoundOptionsProps = {
  catalog: HealingCatalog;
  choices: StudioChoices;
  onChoose: (changes: Partial<StudioChoices>) => void;
};

/** Tune, instrument, style and tuning, each with a line about what is chosen. */
export function SoundOptions({ catalog, choices, onChoose }: SoundOptionsProps) {
  const { t, resolvedLanguage } = useSettings();
  const { instruments, styles: manners, tunings } = catalog;
  const instrument = instruments.find(({ key }) => key === choices.instrument);
  const style = manners.find(({ key }) => key === choices.style);
  const tuning = tunings.find(({ hz }) => hz === choices.tuning);
  return (
    <>
      <TuneOptions catalog={catalog} choices={choices} onChoose={onChoose} />
      <Option title={t('乐器')} line={instrument?.desc}>
        <Choices
          label={t('乐器')}
          options={instruments}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === choices.instrument}
          onChoose={({ key }) => onChoose({ instrument: key })}
        />
      </Option>
      <Option title={t('风格')} line={style?.desc}>
        <Choices
          label={t('风格')}
          options={manners}
          nameOf={({ label }) => label}
          isChosen={({ key }) => key === choices.style}
          onChoose={({ key }) => onChoose({ style: key })}
        />
      </Option>
      <Option title={t('赫兹调音')} line={tuning?.desc && t(tuning.desc)}>
        <Choices
          label={t('赫兹调音')}
          options={tunings}
          nameOf={({ hz }) => withUnit(hz, 'Hz', resolvedLanguage)}
          isChosen={({ hz }) => hz === choices.tuning}
          onChoose={({ hz }) => onChoose({ tuning: hz })}
        />
      </Option>
    </>
  );
}

function TuneOptions({ catalog: { tunes, scenes }, choices, onChoose }: SoundOptionsProps) {
  const { t } = useSettings();
  const tintOf = useElementTint();
  const tune = tunes.find(({ key }) => key === choices.tune);
  const tone = scenes.find(({ key }) => key === choices.scene)?.tone;
  const line = tune
    ? tpl(t, '{note}音入{organ}（{el}行）—— {desc}', {
        note: t(tune.note),
        organ: t(tune.organ),
        el: t(tune.element),
        desc: t(tune.desc),
      })
    : tone &&
      tpl(t, '依场景体质配比：{note}音入{organ} · {virtue}', {
        note: t(tone.note),
        organ: t(tone.organ),
        virtue: t(tone.virtue),
      });
  return (
    <Option title={t('曲调')} line={line} color={tune && tintOf(tune.element).strong}>
      <View role="radiogroup" aria-label={t('曲调')} style={styles.chips}>
        <TintedChip label={t('跟随场景')} isChosen={!choices.tune} onPress={() => onChoose({ tune: '' })} />
        {tunes.map(({ key, note, western, element }) => (
          <TintedChip
            key={key}
            label={`${t(note)} · ${western}`}
            element={element}
            isChosen={key === choices.tune}
            onPress={() => onChoose({ tune: key })}
          />
        ))}
      </View>
    </Option>
  );
}

type OptionProps = { title: string; line?: string; color?: string; children: React.ReactNode };

const Option = ({ title, line, color, children }: OptionProps) => (
  <View style={styles.option}>
    <Text size="body" weight="700">
      {title}
    </Text>
    {children}
    {!!line && (
      <Text size="note" tone="sub" color={color}>
        {line}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  option: { gap: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
