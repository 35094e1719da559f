import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';

import { CardToZodererSheet } from '../sharing/CardToZodererSheet';
import { KeepingRows } from '../sharing/KeepingRows';
import { SharingRow } from '../sharing/SharingRow';

import type { TemperamentResult } from './temperamentApi';
import { TemperamentPosterCard } from './TemperamentPosterCard';
import { useTemperamentActions, type TemperamentActions } from './useTemperamentActions';

export type TemperamentLayer = 'more' | 'card';

type TemperamentLayersProps = {
  result: TemperamentResult;
  fontsLoaded: boolean;
  /** What lies over the page. */
  layer?: TemperamentLayer;
  onLayer: (layer?: TemperamentLayer) => void;
};

/** Over the page of a type: what can be done with it, and its card. */
export function TemperamentLayers({ result, fontsLoaded, layer, onLayer }: TemperamentLayersProps) {
  const { t } = useSettings();
  const card = useRef<ViewInstance>(null);
  const actions = useTemperamentActions(result, card);
  const close = () => onLayer(undefined);
  return (
    <>
      <Sheet open={layer === 'more'} title={t('更多功能')} icon="sparkles" onClose={close}>
        <MoreActions {...{ result, actions, onLayer }} />
      </Sheet>
      <Sheet
        open={layer === 'card'}
        title={t('生成命息卡')}
        icon="card-outline"
        onClose={close}
        isHeld
        hasFoot
      >
        <SheetContent>
          <View ref={card} collapsable={false} style={styles.card}>
            <TemperamentPosterCard result={result} fontsLoaded={fontsLoaded} />
          </View>
        </SheetContent>
        <SheetFoot>
          <CardActions actions={actions} />
        </SheetFoot>
        <CardToZodererSheet {...actions.cardSharing} />
      </Sheet>
    </>
  );
}

function CardActions({ actions }: { actions: TemperamentActions }) {
  const { t } = useSettings();
  const { isSaving, isSharing } = actions;
  return (
    <>
      <ButtonRow>
        <Button
          kind="quiet"
          icon="download-outline"
          label={isSaving ? t('保存中…') : t('存相册')}
          disabled={isSaving}
          onPress={() => void actions.handleSaveCard()}
        />
        <Button
          icon="share-social-outline"
          label={isSharing ? t('生成中…') : t('分享命息卡')}
          disabled={isSharing}
          onPress={() => void actions.handleShareCard()}
        />
      </ButtonRow>
      <Button
        kind="quiet"
        icon="planet-outline"
        label={t('分享到气场')}
        disabled={isSharing}
        onPress={() => void actions.handleShareCardToZoderer()}
      />
    </>
  );
}

type MoreActionsProps = Pick<TemperamentLayersProps, 'result' | 'onLayer'> & { actions: TemperamentActions };

function MoreActions({ result: { element, code }, actions, onLayer }: MoreActionsProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const then = (action: () => unknown) => () => {
    onLayer(undefined);
    action();
  };
  return (
    <>
      <Text size="detail" tone="sub">
        {t('命息卡 · 收藏 · 壁纸 · 分享 · 配对 · 探询')}
      </Text>
      <View>
        <SharingRow
          icon="card-outline"
          color={PAINT.lilac}
          label={t('生成命息卡')}
          desc={t('生成气质卡片，可保存相册或分享')}
          onPress={then(() => onLayer('card'))}
        />
        <KeepingRows
          actions={actions}
          wallpaperText={tpl(t, '{el}行人专属数字人形象存入相册', { el: t(element) })}
          then={then}
        />
        <SharingRow
          icon="people-outline"
          color={PAINT.amber}
          label={t('查看五行配对')}
          desc={t('灵魂伴侣 / 最佳搭子 / 最雷配对测算')}
          onPress={then(() => router.push('/social-pairing', { temperamentCode: code }))}
        />
        <SharingRow
          icon="leaf-outline"
          color={PAINT.malachite}
          label={t('去养生打卡')}
          desc={t('进入养生页执行每日计划')}
          onPress={then(() => router.push('/cultivation'))}
        />
        <SharingRow
          icon="sparkles-outline"
          color={PAINT.crocus}
          label={t('重新 AI 探询')}
          desc={t('通过探询问答更新你的气质判定')}
          onPress={then(() => router.push('/ai-inquiry'))}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 420, alignSelf: 'center', borderRadius: 24, overflow: 'hidden' },
});
