import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { tpl } from '@/i18n/tpl';
import { useProfile } from '@/core/profiles/profileApi';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';

import { TemperamentPoster } from '../poster/TemperamentPoster';

import { CardToZodererSheet } from './CardToZodererSheet';
import { constitutionPoster, type ConstitutionToShare } from './constitutionPoster';
import { KeepingRows } from './KeepingRows';
import { SharingRow } from './SharingRow';
import { useConstitutionSharing, type ConstitutionActions } from './useConstitutionSharing';

export type ConstitutionLayer = 'more' | 'poster' | 'wallpaper';

type ConstitutionSheetsProps = {
  result: ConstitutionToShare;
  /** It was read from the birth chart: no inquiry changes it. */
  isInnate: boolean;
  fontsLoaded: boolean;
  /** What lies over the page. */
  layer?: ConstitutionLayer;
  onLayer: (layer?: ConstitutionLayer) => void;
};

/** Over the page of a constitution: what can be done with it, its card, and its wallpaper. */
export function ConstitutionSheets({
  result,
  isInnate,
  fontsLoaded,
  layer,
  onLayer,
}: ConstitutionSheetsProps) {
  const { t } = useSettings();
  const poster = useRef<ViewInstance>(null);
  const actions = useConstitutionSharing(result, poster);
  const { persona, constitution } = result;
  const { gender } = useProfile().data ?? {};
  const close = () => onLayer(undefined);
  const saveWallpaper = () => {
    close();
    void actions.handleSaveWallpaper();
  };
  return (
    <>
      <Sheet open={layer === 'more'} title={t(`${persona.code}·${persona.name}`)} onClose={close}>
        <MoreActions {...{ result, isInnate, actions, onLayer }} />
      </Sheet>

      <Sheet open={layer === 'poster'} title={t('我的命息卡')} icon="card-outline" onClose={close} isHeld>
        <View ref={poster} collapsable={false} style={styles.poster}>
          <TemperamentPoster d={constitutionPoster(result, { t, fontsLoaded, gender })} />
        </View>
        <PosterActions result={result} actions={actions} onClose={close} />
        <CardToZodererSheet {...actions.cardSharing} />
      </Sheet>

      <Dialog open={layer === 'wallpaper'} label={t('数字人壁纸')} onClose={close}>
        <Text role="heading" size="heading" weight="700">
          {t('数字人壁纸')}
        </Text>
        <Text tone="sub">
          {[
            tpl(t, '将「{code}·{name}」专属数字人形象保存到相册，用作手机壁纸。', {
              code: persona.code,
              name: t(persona.name),
            }),
            tpl(t, '视觉意象：{v}', { v: t(constitution.visual) }),
          ].join('\n\n')}
        </Text>
        <Button icon="download-outline" label={t('保存为壁纸')} onPress={saveWallpaper} />
      </Dialog>
    </>
  );
}

type MoreActionsProps = Pick<ConstitutionSheetsProps, 'result' | 'isInnate' | 'onLayer'> & {
  actions: ConstitutionActions;
};

function MoreActions({ result, isInnate, actions, onLayer }: MoreActionsProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { persona, constitution } = result;
  const el = t(constitution.element);
  const then = (action: () => unknown) => () => {
    onLayer(undefined);
    action();
  };
  return (
    <>
      <Text size="detail" tone="sub">
        {`${t(persona.title)} · ${t(persona.yinyang)} · ${tpl(t, '{el}形{form}态', { el, form: t(constitution.form) })}`}
      </Text>
      <View>
        <KeepingRows
          actions={actions}
          wallpaperText={tpl(t, '{el}形人专属数字人形象存入相册', { el })}
          onWallpaper={() => onLayer('wallpaper')}
          then={then}
        />
        <SharingRow
          icon="people-outline"
          color={PAINT.amber}
          label={t('邀请好友配对')}
          desc={t('生成配对链接，测算五行契合度')}
          isBusy={actions.isPairing}
          onPress={then(actions.handleShareMatch)}
        />
        {!isInnate && (
          <SharingRow
            icon="sparkles-outline"
            color={BRAND}
            label={t('重新 AI 探询')}
            desc={t('通过探询问答更新你的气质判定')}
            onPress={then(() => router.push('/ai-inquiry'))}
          />
        )}
      </View>
    </>
  );
}

type PosterActionsProps = { result: ConstitutionToShare; actions: ConstitutionActions; onClose: () => void };

function PosterActions({ result, actions, onClose }: PosterActionsProps) {
  const { t, palette, isDark } = useSettings();
  const { isSharing, isSaving, isPairing, cardSharing } = actions;
  const { isCopied } = cardSharing;
  const isDrawing = isSharing || isSaving;
  const colors = { ...palette, primary: result.elementMeta.colors.main };
  return (
    <View style={styles.actions}>
      <PaletteScope {...(isDark ? { dark: colors } : { light: colors })}>
        <Button
          icon="share-social-outline"
          label={isSharing ? t('生成海报中…') : t('分享命息卡')}
          disabled={isDrawing}
          onPress={() => void actions.handleSharePoster()}
        />
      </PaletteScope>
      <ButtonRow>
        <Button
          kind="quiet"
          label={isSaving ? t('保存中…') : t('存相册')}
          disabled={isDrawing}
          onPress={() => void actions.handleSavePoster()}
        />
        <Button
          kind="quiet"
          icon={isCopied ? 'checkmark' : undefined}
          label={isCopied ? t('已复制') : t('复制分享文案')}
          onPress={() => void actions.handleCopyShare()}
        />
      </ButtonRow>
      <Button
        kind="quiet"
        icon="planet-outline"
        label={t('分享到气场')}
        disabled={isDrawing}
        onPress={() => void actions.handleShareToZoderer()}
      />
      <ButtonRow>
        <Button
          kind="quiet"
          label={isPairing ? t('生成中…') : t('分享配对')}
          disabled={isPairing}
          onPress={() => void actions.handleShareMatch()}
        />
        <Button kind="quiet" label={t('关闭')} onPress={onClose} />
      </ButtonRow>
    </View>
  );
}

const styles = StyleSheet.create({
  poster: { borderRadius: 24, overflow: 'hidden' },
  actions: { gap: 10, marginTop: 6 },
});
