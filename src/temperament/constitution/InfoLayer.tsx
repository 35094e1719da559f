import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { FullConstitution } from './constitutionApi';
import { useLook } from './ConstitutionLook';
import { ClassicQuote, PlainWords, Prose, SmallHead } from './PageParts';
import { InfoModal } from './SectionCard';

/** What the page can explain: the code, where the type comes from, or one of its tags. */
export type Info = 'code' | 'source' | { tag: string };
export type OpenInfo = (info: Info) => void;

type InfoLayerProps = { info?: Info; reading: FullConstitution; onClose: () => void };

export function InfoLayer({ info, reading, onClose }: InfoLayerProps) {
  const { t } = useSettings();
  const title =
    info === 'code'
      ? t('命息代码 · 编码规则')
      : info === 'source'
        ? t('典籍出处 · 《灵枢·阴阳二十五人》')
        : info
          ? t(info.tag)
          : '';
  return (
    <InfoModal visible={!!info} title={title} onClose={onClose}>
      <View style={styles.body}>
        {info === 'code' && <CodeInfo reading={reading} />}
        {info === 'source' && <SourceInfo reading={reading} />}
        {typeof info === 'object' && <TagInfo reading={reading} />}
      </View>
    </InfoModal>
  );
}

const FORM_ORDER = ['君', '岳', '风', '雷', '渊'] as const;

const FORM_DESCRIPTIONS = zh({
  君: '五行的天然形态，能量的平衡者',
  岳: '稳定与力量的化身',
  风: '灵动与变化的使者',
  雷: '突破与颠覆的先锋',
  渊: '深度与转化的守护者',
} satisfies Record<(typeof FORM_ORDER)[number], string>);

type InfoProps = { reading: FullConstitution };

function CodeInfo({ reading: { persona, elementMeta } }: InfoProps) {
  const { t } = useSettings();
  const { fill } = useLook();
  return (
    <>
      <Prose>
        {`${t('命息代码由「五行 + 形态」两字构成：')}\n${t('前一字为五行归属（木火土金水），后一字为五形态（君岳风雷渊）。五乘五，共二十五位行人。')}`}
      </Prose>
      {FORM_ORDER.map((form) => {
        const isOwn = form === persona.form;
        return (
          <View key={form} style={styles.form}>
            <View style={[styles.sign, { backgroundColor: isOwn ? fill : hexToRgba(PAINT.haze, 0.14) }]}>
              <Text weight="700" style={isOwn && styles.light}>
                {form}
              </Text>
            </View>
            <Text size="body" tone="sub" style={styles.grow}>
              {`${t(elementMeta.formRoles[form]?.role ?? '')} —— ${t(FORM_DESCRIPTIONS[form])}`}
            </Text>
          </View>
        );
      })}
      <Prose>
        {tpl(t, '你的代码「{code}」＝ {el}形 × {form}态，对应《灵枢》「{ls}」之人，阴阳五态属{yy}。', {
          code: persona.code,
          el: t(persona.element),
          form: t(persona.form),
          ls: t(persona.deruDazName),
          yy: t(persona.yinyang),
        })}
      </Prose>
    </>
  );
}

function SourceInfo({ reading: { persona, constitution, elementMeta } }: InfoProps) {
  const { t } = useSettings();
  return (
    <>
      <ClassicQuote elementMeta={elementMeta} />
      <SmallHead>{t('白话译文')}</SmallHead>
      <PlainWords constitution={constitution} />
      <SmallHead>{t('雅称渊源')}</SmallHead>
      <Prose>{t(persona.source)}</Prose>
    </>
  );
}

function TagInfo({ reading: { persona } }: InfoProps) {
  const { t } = useSettings();
  const seal = tpl(t, '「{word}」是你的灵枢印记——{totem}', {
    word: t(persona.stateWord),
    totem: t(persona.totem),
  });
  return <Prose>{`${t(persona.oneLiner)}\n\n${seal}`}</Prose>;
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  body: { gap: 12 },
  form: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  light: { color: WHITE },
});
