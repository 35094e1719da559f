import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Labelled } from '@/core/form/Labelled';
import { TextBox } from '@/core/form/TextBox';
import { useAskBeforeLeaving } from '@/core/form/useForm';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { bracketed, labelled } from '@/i18n/joined';
import { zh } from '@/i18n/zh';

import { LONGEST_CONTENT, MOST_IMAGES } from '../feed/contentRules';
import { ZODERER_MEDICAL_DISCLAIMER, type ZodererPostKind } from '../feed/feedRecords';
import { postsAreStale } from '../feed/feedResources';
import { useMyIdentity } from '../feed/useMyIdentity';
import { FeedChip } from '../look/FeedChip';
import { FeedLook, FeedText } from '../look/FeedLook';
import { useFeedColors, useQcStyles } from '../look/feedColors';
import { QC_KIND_LABEL, QC_KIND_META } from '../look/qc';
import { useMyPlace } from '../place/useMyPlace';

import { AiWriterSheet } from './AiWriterSheet';
import { PictureTiles } from './PictureTiles';
import { readAroma, readMusic, type Prescription } from './prescriptions';
import { publishDraft, REFUSALS } from './publishDraft';
import { TagField } from './TagField';

const PUBLISH_KINDS = ['checkin', 'plan', 'diagnosis', 'solar', 'help', 'chat'] as const;
const PUBLISH_TOPICS = zh(['今日五运六气', '养生打卡', '方案执行', '辨证分享', '问诊求助']);

/** Where a post is written. */
export function ZodererPublishScreen() {
  const qcStyles = useQcStyles();
  const colors = useFeedColors();
  const { t } = useSettings();
  const router = useSafeRouter();
  const { session } = useAuth();
  const { gutter } = useResponsive();
  const { draft = '' } = useSafeSearchParams<'/zoderer-publish'>();
  const { place } = useMyPlace();
  const me = useMyIdentity();
  const [content, setContent] = useState(draft);
  const [kind, setKind] = useState<ZodererPostKind>('checkin');
  const [pictures, setPictures] = useState<string[]>([]);
  const [topic, setTopic] = useState<string>();
  const [tags, setTags] = useState<string[]>([]);
  const [isPublishing, setIsPublishing] = useState(false);
  const [isWriterOpen, setIsWriterOpen] = useState(false);

  const letGo = useAskBeforeLeaving({
    isChanged: content.trim() !== draft.trim() || pictures.length > 0,
    forgetChanges: () => {
      setContent(draft);
      setPictures([]);
    },
  });

  const append = (text: string) => setContent((now) => [now.trim(), text].filter(Boolean).join('\n\n'));
  const insert = (text: string) => {
    append(text);
    setKind('plan');
    setTopic('方案执行');
  };

  const publish = async () => {
    if (!session) return router.push('/login');
    if (!content.trim()) return showAlert(t('内容不能为空'), t('写点什么再发布吧'));
    setIsPublishing(true);
    const done = await publishDraft({ content, kind, topic, tags, place }, pictures, me);
    setIsPublishing(false);
    if ('refusal' in done) return showAlert(t('无法发布'), t(REFUSALS[done.refusal]));
    letGo();
    void postsAreStale();
    const leave = [{ text: t('好的'), onPress: () => router.back() }];
    if (done.source === 'cloud') showAlert(t('已发布'), t('你的养生功课已进入气场'), leave);
    else showAlert(t('网络异常'), t('动态留在本机，联网后自动发布'), leave);
  };

  return (
    <FeedLook>
      <Screen>
        <PageHeader
          title={t('发布到气场')}
          right={
            <Touch
              aria-label={t('发布')}
              aria-busy={isPublishing}
              disabled={isPublishing}
              onPress={() => void publish()}
              style={qcStyles.composerBtn}
            >
              {isPublishing ? (
                <ActivityIndicator size="small" color={WHITE} />
              ) : (
                <FeedText look="composerBtnText">{t('发布')}</FeedText>
              )}
            </Touch>
          }
        />
        <ScrollView contentContainerStyle={[styles.page, { paddingHorizontal: gutter + 16 }]}>
          <Labelled label={t('动态类型')}>
            <View role="radiogroup" aria-label={t('动态类型')} style={styles.chips}>
              {PUBLISH_KINDS.map((one) => (
                <FeedChip
                  key={one}
                  role="radio"
                  aria-checked={one === kind}
                  isOn={one === kind}
                  icon={QC_KIND_META[one].icon}
                  iconColor={QC_KIND_META[one].color}
                  label={t(QC_KIND_LABEL[one])}
                  onPress={() => setKind(one)}
                />
              ))}
            </View>
          </Labelled>
          <View>
            <TextBox
              multiline
              rows={8}
              maxLength={LONGEST_CONTENT}
              placeholder={t('分享你的养生功课、四诊体会或今日五运六气…')}
              value={content}
              onChangeText={setContent}
            />
            <FeedText
              look="metaText"
              style={styles.counter}
            >{`${content.length}/${LONGEST_CONTENT}`}</FeedText>
            <View style={styles.chips}>
              <FeedChip
                testID="publish-ai-write"
                icon="sparkles-outline"
                iconColor={colors.accent}
                label={t('AI 帮我写')}
                onPress={() => setIsWriterOpen(true)}
              />
              <InsertChips onText={insert} />
            </View>
          </View>
          <Labelled label={bracketed(t, t('图片'), `${pictures.length}/${MOST_IMAGES}`)}>
            <PictureTiles pictures={pictures} onChange={setPictures} />
          </Labelled>
          <Labelled label={t('话题')}>
            <View style={styles.chips}>
              {PUBLISH_TOPICS.map((one) => (
                <FeedChip
                  key={one}
                  aria-pressed={one === topic}
                  isOn={one === topic}
                  label={`# ${t(one)}`}
                  onPress={() => setTopic(one === topic ? undefined : one)}
                />
              ))}
            </View>
          </Labelled>
          <View style={styles.place}>
            <Icon name="location-outline" size={16} color={place ? colors.accent : colors.muted} />
            <FeedText look="actionText" style={[styles.fill, !!place && { color: colors.accentDeep }]}>
              {place
                ? labelled(
                    t,
                    t('将带上位置'),
                    [...new Set([place.town, place.city])].filter(Boolean).join(' · '),
                  )
                : t('未获取到位置，动态不会进入「本地」流')}
            </FeedText>
          </View>
          <TagField tags={tags} onChange={setTags} />
          <FeedText look="disclaimer">{t(ZODERER_MEDICAL_DISCLAIMER)}</FeedText>
        </ScrollView>
      </Screen>
      <AiWriterSheet
        open={isWriterOpen}
        onClose={() => setIsWriterOpen(false)}
        kind={t(QC_KIND_LABEL[kind])}
        topic={topic}
        constitution={me.constitution}
        onText={append}
      />
    </FeedLook>
  );
}

/** Put what the service has prescribed into the text. */
function InsertChips({ onText }: { onText: (text: string) => void }) {
  const colors = useFeedColors();
  const { t } = useSettings();
  const [inserting, setInserting] = useState<Prescription>();

  const insert = async (read: Prescription, none: [title: string, text: string]) => {
    setInserting(() => read);
    try {
      const text = await read();
      if (text) onText(text);
      else showAlert(...none);
    } catch {
      showAlert(t('插入失败'), t('网络异常，请稍后重试'));
    }
    setInserting(undefined);
  };
  return (
    <>
      <FeedChip
        testID="publish-insert-music"
        icon="musical-notes-outline"
        iconColor={colors.accentDeep}
        label={t('分享疗愈音乐')}
        isBusy={inserting === readMusic}
        disabled={!!inserting}
        onPress={() => void insert(readMusic, [t('暂无可分享的处方'), t('请先在音乐疗愈页完成体质检测')])}
      />
      <FeedChip
        testID="publish-insert-aroma"
        icon="leaf-outline"
        iconColor={colors.success}
        label={t('分享芳香方')}
        isBusy={inserting === readAroma}
        disabled={!!inserting}
        onPress={() => void insert(readAroma, [t('暂无可分享的方子'), t('请先在芳香养生页完成辨证')])}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 16, paddingTop: 6, paddingBottom: 40 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  counter: { textAlign: 'right', marginTop: 4 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
