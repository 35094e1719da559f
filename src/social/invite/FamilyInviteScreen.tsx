/*
 * Explains family sharing and leads to the invitation sheet. The feature, step and benefit texts
 * are fixed tables, translated as they are drawn. Pressing the invite button passes two checks in
 * turn, consent and then login, before a short pulse plays and a timer opens the sheet. The invite
 * code is loaded by the screen itself and handed down, so it may still be absent when the sheet
 * opens. The banner runs its own entrance animation, separate from the rest.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { glide } from '@/core/screen/motion/motion';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';
import { INVITE_CODE } from '@/points/pointsApi';

import { GlassLook, GlassSheet } from '../look/GlassLook';

import { FamilyInviteSheet } from './FamilyInviteSheet';
import { BenefitItem, FeatureItem, StepItem } from './familyInviteItems';

/**
 * The title doubles as the React key, so titles must differ from one another. When drawn, title
 * and text are taken out and translated, and whatever remains, here icon and color, is spread onto
 * the item.
 */
const FEATURES: { icon: IconName; color: string; title: string; text: string }[] = [
  { icon: 'people', color: T.gold, title: zh('数据共享'), text: zh('经同意互相查看档案') },
  { icon: 'alert-circle', color: T.danger, title: zh('异常提醒'), text: zh('对方同意后提醒你') },
  { icon: 'medkit', color: T.success, title: zh('用药情况'), text: zh('经同意看到家人的用药') },
];

/**
 * Order matters: the place in this list gives the number shown, so index 0 becomes step 1, and the
 * entry at STEPS.length - 1 is drawn as the last.
 */
const STEPS: { icon: IconName; title: string; text: string }[] = [
  { icon: 'qr-code', title: zh('分享二维码邀请'), text: zh('生成专属邀请二维码，分享给家人') },
  { icon: 'download', title: zh('下载登录澄岚'), text: zh('家人下载APP并登录，填写邀请码领取福气值') },
  { icon: 'scan', title: zh('扫二维码加入'), text: zh('家人扫码后自动加入家庭健康档案') },
];

const BENEFITS = zh([
  '经同意查看家人的健康档案',
  '经同意接收家人的健康预警',
  '经同意看到家人的用药',
  '共同维护家庭健康档案',
]);

const PULSE_MS = 200;
/**
 * Counted from the press, together with the pulse and not after it. The pulse takes 200 ms to grow
 * and 200 ms to shrink, so at 300 ms the sheet opens while the button is on its way back.
 */
const OPEN_MS = 300;

/** Invites relatives to share their health archives with the user. */
export function FamilyInviteScreen() {
  const { t } = useSettings();
  const { user } = useAuth();
  const router = useSafeRouter();
  // Requested with the screen and not with the sheet, which gives the code time to arrive before
  // it is needed. A failure does not block the invitation, because the sheet accepts a missing
  // code.
  const { data: invite, error } = useResource(INVITE_CODE);
  // Lives in this component alone, so the box is unticked again whenever the screen is mounted
  // anew.
  const [hasConsent, setHasConsent] = useState(false);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [pulse] = useState(() => new Animated.Value(0));
  // Keeps the timer's handle in a ref, as the cleanup needs it but nothing drawn depends on it.
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The empty dependency list makes this cleanup run on unmount. It reads the ref at that moment,
  // so it finds a timer set long after the effect ran; leaving within the 300 ms then cancels the
  // opening.
  useEffect(() => () => clearTimeout(opening.current), []);
  useEffect(() => {
    // Errors that isRefused recognises stay out of the log; other failures leave a warning.
    // Neither is shown to the user.
    if (error && !isRefused(error)) console.warn('[family-invite] 邀请码获取失败', error);
  }, [error]);

  // Each failed check returns with its alert, so neither the pulse nor the timer starts. Consent
  // comes first: somebody who is logged out and has not ticked the box is told about the box, and
  // hears about the login on the next try.
  const handleInvite = () => {
    if (!hasConsent) return showAlert(t('提示'), t('请先勾选同意协议'));
    if (!user) {
      return showAlert(t('请先登录'), t('邀请家人需要登录澄岚账号，登录后即可生成专属邀请二维码'), [
        { text: t('取消'), style: 'cancel' },
        { text: t('去登录'), onPress: () => router.push('/login') },
      ]);
    }
    // Shrinking is passed as the callback of growing, so the two run one after the other. Started
    // side by side they would both drive the same value. At 1 the button is scaled to 1.05.
    glide(pulse, 1, PULSE_MS, () => glide(pulse, 0, PULSE_MS));
    opening.current = setTimeout(() => setIsSheetOpen(true), OPEN_MS);
  };

  return (
    <GlassLook>
      <Screen safeAreaEdges={['left', 'right', 'bottom']} statusBarStyle="light">
        <Banner />
        <View style={styles.page}>
          <GlassSheet style={styles.purpose}>
            <View style={styles.home}>
              <Icon name="home" size={34} tone="primary" />
            </View>
            <View style={styles.chips}>
              <Chip icon="shield-checkmark" color={T.gold} label={t('守护家庭健康')} />
              <Chip icon="pulse" color={T.success} label={t('实时管理')} />
            </View>
          </GlassSheet>
          <GlassSheet style={styles.features}>
            {FEATURES.map(({ title, text, ...sign }) => (
              <FeatureItem key={title} {...sign} title={t(title)} text={t(text)} />
            ))}
          </GlassSheet>
          <GlassSheet>
            <Text role="heading" size="heading" weight="700">
              {t('简单')}
              <Text size="heading" weight="700" tone="primary">
                {t('3步')}
              </Text>
              {t('，帮家人管理档案')}
            </Text>
            <Text size="note" tone="sub">
              {t('最多邀请20人，分享二维码有效期24小时')}
            </Text>
            <View style={styles.steps}>
              {STEPS.map(({ icon, title, text }, place) => (
                <StepItem
                  key={title}
                  number={place + 1}
                  icon={icon}
                  title={t(title)}
                  text={t(text)}
                  isLast={place === STEPS.length - 1}
                />
              ))}
            </View>
          </GlassSheet>
          <GlassSheet>
            <Text role="heading" size="heading" weight="700">
              {t('邀请后可享受')}
            </Text>
            {BENEFITS.map((benefit) => (
              <BenefitItem key={benefit} text={t(benefit)} />
            ))}
          </GlassSheet>
          <Touch
            role="checkbox"
            aria-checked={hasConsent}
            onPress={() => setHasConsent(!hasConsent)}
            style={styles.consent}
          >
            <Icon
              name={hasConsent ? 'checkmark-circle' : 'ellipse-outline'}
              size={24}
              tone={hasConsent ? 'primary' : 'dim'}
            />
            <Text size="detail" tone="sub" style={styles.fill}>
              {t('申请对方同意我查看其健康档案，有数据异常时也告诉我')}
            </Text>
          </Touch>
          <Animated.View
            style={{
              transform: [{ scale: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.05] }) }],
            }}
          >
            <Button icon="people" label={t('立即邀请')} onPress={handleInvite} />
          </Animated.View>
        </View>
      </Screen>
      {user && (
        <FamilyInviteSheet open={isSheetOpen} code={invite?.code} onClose={() => setIsSheetOpen(false)} />
      )}
    </GlassLook>
  );
}

/**
 * Both animations start together, so the words reach their place after 600 ms and go on
 * brightening for another 200 ms.
 */
const FADE_MS = 800;
const RISE_MS = 600;
const RISE = 50;

/**
 * The screen leaves 'top' out of its safe area edges so that the coloured banner can reach behind
 * the status bar. The banner adds the inset to its own padding instead: an inset of 47 gives 59,
 * which keeps the back button clear of the bar.
 */
function Banner() {
  const { t } = useSettings();
  const title = useScreenTitle(t('家庭健康管理'));
  const router = useSafeRouter();
  const { top } = useSafeAreaInsets();
  // Opacity and rise have separate values because their durations differ; one shared value could
  // not end at two times.
  const [light] = useState(() => new Animated.Value(0));
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(light, 1, FADE_MS);
    glide(height, 1, RISE_MS);
  }, [light, height]);
  return (
    <View style={[styles.banner, { paddingTop: top + 12 }]}>
      <AccentFill />
      {CIRCLES.map((circle, place) => (
        <View key={place} style={[styles.circle, circle]} />
      ))}
      <Animated.View
        style={[
          styles.bannerWords,
          {
            opacity: light,
            transform: [{ translateY: height.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] }) }],
          },
        ]}
      >
        <Touch aria-label={t('返回')} onPress={() => router.back()} style={styles.back}>
          <Icon name="chevron-back" size={22} color={WHITE} />
        </Touch>
        <Text {...title} size="display" weight="700" style={styles.light}>
          {t('家庭健康管理')}
        </Text>
        <Text style={styles.light}>{t('保障全家健康')}</Text>
        <View style={styles.motto}>
          <Icon name="home" size={14} color={WHITE} />
          <Text size="note" style={[styles.light, styles.shrink]}>
            {t('全家互相督促，让关爱不遗漏')}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Negative offsets push the circles past the banner's edges, where its hidden overflow cuts them
 * off. The list is fixed, which is why its index can serve as the key. Being read only when Banner
 * renders, it may stand below that function.
 */
const CIRCLES = [
  { width: 220, height: 220, top: -70, right: -60 },
  { width: 120, height: 120, bottom: -20, right: 70 },
  { width: 70, height: 70, bottom: 40, left: -24 },
];

/**
 * One colour does two jobs: at a tenth of its strength it fills the chip, and in full it paints
 * the icon and the label.
 */
const Chip = ({ icon, color, label }: { icon: IconName; color: string; label: string }) => (
  <View style={[styles.chip, { backgroundColor: hexToRgba(color, 0.1) }]}>
    <Icon name={icon} size={14} color={color} />
    <Text size="note" weight="600" color={color} style={styles.shrink}>
      {label}
    </Text>
  </View>
);

/**
 * Two values belong together here: the page's top margin of -40 draws the first sheet over the
 * banner, and the banner's bottom padding of 64 makes room for that. 64 - 40 leaves 24 points
 * between the motto and the sheet; a smaller padding would let the sheet creep up to the words.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  light: { color: WHITE },
  banner: {
    alignItems: 'center',
    overflow: 'hidden',
    paddingBottom: 64,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
  bannerWords: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignItems: 'flex-start',
    gap: 6,
    paddingHorizontal: 20,
  },
  circle: { position: 'absolute', borderRadius: 999, backgroundColor: hexToRgba(WHITE, 0.1) },
  back: {
    width: 44,
    height: 44,
    marginBottom: 8,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.2),
  },
  motto: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: hexToRgba(PAINT.abyss, 0.16),
  },
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 14,
    marginTop: -40,
    paddingHorizontal: 16,
  },
  purpose: { alignItems: 'center', gap: 14 },
  home: {
    width: 76,
    height: 76,
    borderRadius: 38,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(T.gold, 0.1),
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
  },
  features: { flexDirection: 'row' },
  steps: { marginTop: 8 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 4 },
});
