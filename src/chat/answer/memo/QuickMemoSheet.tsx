import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Field } from '@/core/form/Field';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { useAuth } from '@/core/session/AuthProvider';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';
import { getMyProfileId } from '@/social/feed/feedClient';
import { publishMemoToFeed, saveMemoToZoderer } from '@/social/feed/publishing';

import type { HealthNoteBlock } from '../../conversation/chatMessage';
import { HealthNoteCard } from '../blocks/HealthNoteCard';

import { detectMemoIntent, MEMO_KIND_LABELS } from './memoIntent';

const LONGEST = 2000;

type QuickMemoSheetProps = {
  open: boolean;
  onClose: () => void;
  /** What was said. */
  text: string;
  /** What the archive has taken of it. */
  noted?: HealthNoteBlock;
  /** Takes the words after all, as they were changed meanwhile; empty when nothing is left of them. */
  onAskAI: (text: string) => void;
};

/** Keeps a note to oneself in the community, unseen by others or published. */
export function QuickMemoSheet({ open, ...memo }: QuickMemoSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={open} title={t('快速记忆')} onClose={memo.onClose}>
      <QuickMemo {...memo} />
    </Sheet>
  );
}

type Saved = { id: string; isPublic: boolean };

function QuickMemo({ text, noted, onClose, onAskAI }: Omit<QuickMemoSheetProps, 'open'>) {
  const { t } = useSettings();
  const { user } = useAuth();
  const [entry, setEntry] = useState(text);
  const [saved, setSaved] = useState<Saved>();
  const [error, setError] = useState('');
  const label = t(MEMO_KIND_LABELS[detectMemoIntent(text).kind]);
  const body = entry.trim();

  const save = useWrite(async (visibility: 'private' | 'public') => {
    Keyboard.dismiss();
    setError('');
    const { nickname, constitution, avatar_url: avatarUrl } = user?.user_metadata ?? {};
    const result = await saveMemoToZoderer(
      { text: body, tags: [label], visibility },
      { id: '', nickname: nickname || user?.email?.split('@')[0] || t('澄岚道友'), constitution, avatarUrl },
    );
    if (result.ok) setSaved({ id: result.post.id, isPublic: result.post.visibility === 'public' });
    else if (result.reason === 'banned') setError(zh('内容含有违规或医疗宣称词汇，请调整后重试'));
    else setError(user ? zh('保存失败，请重试') : zh('请先登录后再存入气场'));
  });
  if (saved) return <SavedMemo memo={saved} onClose={onClose} />;

  return (
    <>
      <Field
        testID="quick-memo-input"
        label={`${t('已识别为')} · ${label}`}
        placeholder={t('把这段话记进气场…')}
        multiline
        maxLength={LONGEST}
        value={entry}
        onChangeText={setEntry}
        error={error && t(error)}
      />
      {noted && <HealthNoteCard {...noted} />}
      <Text size="note" tone="sub">
        {t('存入后仅你可见，只出现在气场个人主页；也可直接发布到气场')}
      </Text>
      <View testID="quick-memo-save-private">
        <Button
          icon="lock-closed-outline"
          label={`${t('存进气场')} · ${t('仅我可见')}`}
          disabled={!body || save.isBusy}
          onPress={() => save.run('private')}
        />
      </View>
      <View testID="quick-memo-save-public">
        <Button
          kind="quiet"
          icon="planet-outline"
          label={t('存入并发布到气场')}
          disabled={!body || save.isBusy}
          onPress={() => save.run('public')}
        />
      </View>
      <View testID="quick-memo-ask-ai" style={styles.link}>
        <TextLink label={t('还是问 AI')} onPress={() => onAskAI(body)} />
      </View>
    </>
  );
}

function SavedMemo({ memo, onClose }: { memo: Saved; onClose: () => void }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const [isPublic, setIsPublic] = useState(memo.isPublic);
  const [hasFailed, setHasFailed] = useState(false);

  const publish = async () => {
    setHasFailed(false);
    const isOut = await publishMemoToFeed(memo.id);
    setIsPublic(isOut);
    setHasFailed(!isOut);
  };
  const openMyPage = async () => {
    // Without the page's name the community itself is the next best place.
    const userId = await getMyProfileId();
    onClose();
    if (userId) router.push('/zoderer-user', { userId });
    else router.push('/zoderer');
  };
  const openCommunity = () => {
    onClose();
    router.push('/zoderer');
  };

  return (
    <>
      <View style={styles.done}>
        <View style={[styles.seal, { backgroundColor: palette.safe }]}>
          <Icon name="checkmark" size={28} color={WHITE} />
        </View>
        <Text size="heading" weight="700">
          {t(isPublic ? '已发布到气场' : '已存入气场 · 个人主页')}
        </Text>
        <Text size="detail" tone="sub">
          {t(isPublic ? '同修已可在气场「修心感悟」看到' : '仅你可见，可随时在气场发布')}
        </Text>
        {hasFailed && (
          <Announced size="detail" tone="danger">
            {t('发布失败，请重试')}
          </Announced>
        )}
      </View>
      <Button kind="quiet" icon="person-outline" label={t('查看我的主页')} onPress={openMyPage} />
      {isPublic ? (
        <Button icon="planet-outline" label={t('去气场看看')} onPress={openCommunity} />
      ) : (
        <Button icon="planet-outline" label={t('发布到气场')} onPress={publish} />
      )}
      <View style={styles.link}>
        <TextLink label={t('完成')} onPress={onClose} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', paddingVertical: 12 },
  done: { alignItems: 'center', gap: 4, paddingVertical: 12 },
  seal: {
    width: 56,
    height: 56,
    marginBottom: 10,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
