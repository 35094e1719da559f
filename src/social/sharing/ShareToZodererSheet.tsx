import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { LONGEST_CONTENT } from '../feed/contentRules';
import type { PostVisibility } from '../feed/feedRecords';

type Compose = {
  /** The words with which it opens. */
  defaultContent: string;
  /** Stands above them. */
  hint?: string;
  /** Posts them. */
  onSubmit: (content: string, visibility: PostVisibility) => Promise<unknown>;
  onDone?: () => void;
};

type ShareToZodererSheetProps = Compose & { visible: boolean; onClose: () => void };

/** Puts words of the user into the community, for all or for themselves. */
export function ShareToZodererSheet({ visible, onClose, ...compose }: ShareToZodererSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={visible} title={t('分享到气场')} icon="planet" onClose={onClose}>
      <Composer {...compose} onClose={onClose} />
    </Sheet>
  );
}

const VISIBILITIES: readonly PostVisibility[] = ['public', 'private'];
const VISIBILITY_LABELS = zh({ public: '公开到广场', private: '仅自己可见' });

type ComposerProps = Compose & { onClose: () => void };

function Composer({ defaultContent, hint, onSubmit, onDone, onClose }: ComposerProps) {
  const { t } = useSettings();
  const [content, setContent] = useState(defaultContent);
  const [visibility, setVisibility] = useState<PostVisibility>('public');
  const [error, setError] = useState('');
  const [isSent, setIsSent] = useState(false);

  const post = useWrite(
    async (words: string) => {
      await onSubmit(words, visibility);
      setIsSent(true);
      onDone?.();
    },
    { otherwise: zh('发布失败，请稍后重试'), onFailure: (reason) => setError(t(reason)) },
  );
  const submit = () => {
    const words = content.trim();
    setError(words ? '' : t('内容为空，先写点什么吧'));
    return words && post.run(words);
  };

  if (isSent) return <Sent visibility={visibility} onClose={onClose} />;

  return (
    <>
      <Field
        testID="zoderer-share-input"
        label={hint ?? t('想说的话')}
        placeholder={t('说点什么，让同气相求的人看见…')}
        multiline
        rows={6}
        maxLength={LONGEST_CONTENT}
        value={content}
        onChangeText={(text) => {
          setContent(text);
          setError('');
        }}
        error={error}
      />
      <Choices
        label={t('谁可以看')}
        options={VISIBILITIES}
        nameOf={(option) => t(VISIBILITY_LABELS[option])}
        isChosen={(option) => option === visibility}
        onChoose={setVisibility}
      />
      <Button
        icon="planet-outline"
        label={post.isBusy ? t('发布中…') : t('发布到气场')}
        busy={post.isBusy}
        onPress={submit}
      />
    </>
  );
}

function Sent({ visibility, onClose }: { visibility: PostVisibility; onClose: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const look = () => {
    onClose();
    router.push('/zoderer');
  };
  return (
    <>
      <View style={styles.done}>
        <Icon name="checkmark-circle" size={52} tone="safe" />
        <Announced size="heading" weight="700">
          {t('已发布到气场')}
        </Announced>
        <Text size="detail" tone="sub" style={styles.centred}>
          {visibility === 'public'
            ? t('同气相求的道友已经能看到了')
            : t('仅自己可见，可在气场「我的」里随时公开')}
        </Text>
      </View>
      <ButtonRow>
        <Button kind="quiet" label={t('留在本页')} onPress={onClose} />
        <Button label={t('去看看')} onPress={look} />
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: 6, paddingVertical: 18 },
  centred: { textAlign: 'center' },
});
