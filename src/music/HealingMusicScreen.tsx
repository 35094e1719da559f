/*
 * Lays out the music page around the prescriptions: the page body, the share button and the dock
 * appear once these are there. The body then asks for the catalogue, the user's tracks, today's
 * pick and the recommendations, and hands them to its sections. Making music goes through one
 * `useMusicMaking` whose state the sections share, and the studio's choices are held here as well.
 * The player is a store of its own: sharing and the music apps read it at the moment of the press.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useConnectorAuto } from '@/automation/connectors/useConnectorAuto';
import { audioPlayer } from '@/core/player/audioPlayer';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { ConsultantCard } from '@/core/screen/ConsultantCard';
import { Further } from '@/core/screen/frame/Further';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { openShare } from '@/social/sharing/openShare';
import { rewardedShare } from '@/social/sharing/shareEvents';

import { ClassicPieces } from './ClassicPieces';
import { ElementEnergyCard } from './ElementEnergyCard';
import type { HealingPrescriptionSet } from './healingRecords';
import { MUSIC_CATALOG, MY_TRACKS, PRESCRIPTIONS, RECOMMENDATIONS, TODAYS_PICK } from './musicApi';
import { MyMusic } from './MyMusic';
import { PlayerCard } from './PlayerCard';
import { PlayerDock } from './PlayerDock';
import { PrescriptionCard } from './PrescriptionCard';
import { sharedMusic } from './sharedMusic';
import { Studio } from './studio/Studio';
import { useStudioChoices } from './studio/studioChoices';
import { useMusicMaking } from './useMusicMaking';

/** Music for how one is today, made to order, and the player for it. */
export function HealingMusicScreen() {
  const { t } = useSettings();
  const prescriptions = useResource(PRESCRIPTIONS);
  // Reads the player when pressed instead of subscribing to it, so the shared item is the track
  // current at that moment, and a change of track alone gives this component no reason to render.
  const share = () => {
    // The message is split off for the share sheet; what remains of the item goes into the share
    // event beside the feature name.
    const { message, ...item } = sharedMusic(t, audioPlayer.getState().current, prescriptions.data);
    openShare({ message, onChannel: rewardedShare('music', { feature: 'healing-music', ...item }) });
  };
  // The dock stands beside `Screen`, not within the scrolling part, so it keeps its place while
  // the page moves.
  return (
    <>
      <Screen>
        <PageHeader
          title={t('音乐疗愈')}
          right={
            prescriptions.data && <IconButton icon="share-social-outline" label={t('分享')} onPress={share} />
          }
        />
        <ScrollView contentContainerStyle={[page.column, styles.aboveDock]}>
          <Loaded resource={prescriptions} waiting="澄岚引擎正在为你辨证配音…">
            {(set) => <MusicPage set={set} />}
          </Loaded>
        </ScrollView>
      </Screen>
      {prescriptions.data && <PlayerDock />}
    </>
  );
}

/**
 * A component of its own so that its hooks first run when the prescriptions have arrived.
 */
function MusicPage({ set }: { set: HealingPrescriptionSet }) {
  const { t } = useSettings();
  // The page does not wait for these four. Classic pieces and own tracks are left out while
  // missing or empty, and the studio gets the catalogue as a resource, not as bare data.
  const catalog = useResource(MUSIC_CATALOG);
  const tracks = useResource(MY_TRACKS);
  const pick = useResource(TODAYS_PICK);
  const recommendation = useResource(RECOMMENDATIONS);
  // Held here and not within `Studio`, because a classic piece is made with the duration and
  // tuning chosen there.
  const studio = useStudioChoices();
  // One instance for presets, prescriptions and studio. This is what lets a busy studio hold the
  // preset cards; with an instance for each section they would not know of each other.
  const music = useMusicMaking();
  const { durationSec, tuning } = studio.choices;
  return (
    <>
      <ElementEnergyCard set={set} />
      <PlayerCard />
      <MusicApps />
      {!!recommendation.data?.tracks?.length && (
        <ClassicPieces
          recommendation={recommendation.data}
          making={music.making}
          onMake={(preset) => void music.synthesise(preset, { durationSec, tuning })}
        />
      )}
      <Further>
        {set.prescriptions.length > 0 && (
          <View style={page.section}>
            <Text role="heading" size="heading" weight="700">
              {t('今日音疗处方')}
            </Text>
            {pick.data?.constitution.source === 'inquiry' && (
              <Text size="detail" tone="sub">
                {tpl(t, '依据你的五行能量、精气神与体质，按优先级调配 {n} 帖', {
                  n: set.prescriptions.length,
                })}
              </Text>
            )}
            {set.prescriptions.map((prescription, index) => (
              <PrescriptionCard
                key={prescription.scene.key}
                prescription={prescription}
                place={index + 1}
                isMaking={music.making.prescription === prescription.scene.key}
                onListen={() => void music.listen(prescription)}
              />
            ))}
          </View>
        )}
        <Studio {...studio} catalog={catalog} pick={pick.data} making={music} />
        <Consultant />
        {!!tracks.data?.length && <MyMusic tracks={tracks.data} />}
        <Text size="note" tone="sub" style={styles.closing}>
          {t('五音疗愈为养生辅助手段，不能替代医疗。音量适中聆听，如感不适请立即停止。')}
        </Text>
      </Further>
    </>
  );
}

/** The same music elsewhere. */
function MusicApps() {
  const { t } = useSettings();
  const { run } = useConnectorAuto();
  // The title is looked up on the press. A track called X gives the keyword 'X 五音疗疾'; with no
  // track `filter(Boolean)` drops the missing title, and the keyword is '五音疗疾' without a leading
  // space.
  const play = () => {
    const title = audioPlayer.getState().current?.title;
    return run({
      group: 'music',
      actionKey: 'play',
      keyword: [title, '五音疗疾'].filter(Boolean).join(' '),
      source: 'healing-music/player',
    });
  };
  return (
    <Pane>
      <View style={styles.line}>
        <Icon name="headset-outline" size={24} tone="primaryDeep" />
        <View style={styles.words}>
          <Text weight="700">{t('在音乐 APP 播放')}</Text>
          <Text size="note" tone="sub">
            {t('授权网易云音乐 / QQ音乐后，可以从这里直接打开去听')}
          </Text>
        </View>
      </View>
      <Button kind="quiet" icon="open-outline" label={t('自动播放')} onPress={play} />
    </Pane>
  );
}

/**
 * Reads today's pick for itself, so the card can stand before the pick is there and gain the extra
 * sentence later.
 */
function Consultant() {
  const { t } = useSettings();
  const pick = useResource(TODAYS_PICK).data;
  const question = t(
    '你好，我想咨询音乐疗愈。请结合我的体质档案与当前健康状态（体质类型、五行能量、精气神状态），为我推荐适配当下状态的疗愈音乐方案：包括适合的乐器（古筝/古琴/箫/笛等）、音乐风格与五行场景的选择理由，以及建议的聆听时长与时段。',
  );
  // Stays without a value until there is a pick. The question is then passed on alone; otherwise
  // this sentence follows it on a new line.
  const chosen =
    pick &&
    tpl(t, '今日配乐：{instrument}，{style}。{why}', {
      instrument: t(pick.instrument.label),
      style: t(pick.style.label),
      why: t(pick.pick.principle),
    });
  return (
    <ConsultantCard
      title={t('AI 音疗顾问')}
      text={t('针对当前健康状态，让 AI 结合你的体质档案推荐适配的疗愈音乐')}
      question={chosen ? `${question}\n${chosen}` : question}
    />
  );
}

/**
 * `aboveDock` leaves 120 free at the end of the scroll, since the dock lies over the foot of the
 * page and would otherwise cover the last lines.
 */
const styles = StyleSheet.create({
  aboveDock: { paddingBottom: 120 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  closing: { textAlign: 'center' },
});
