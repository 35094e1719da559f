import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Icon } from '@/core/screen/Icon';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';
import { BindPage } from './BindPage';

const WORDS = zh({
  device: {
    bound: '{name} 已与澄岚完成绑定\n健康数据将自动汇入你的生命档案',
    next: ['去测量：佩戴好设备，采集首份体征数据', '新手指南：了解设备佩戴与使用技巧'],
    go: '去测量',
  },
  app: {
    bound: '{name} 已与澄岚完成账号绑定\n授权范围内的健康数据将自动同步至生命档案',
    next: ['数据同步：授权范围内的数据将按周期自动同步', '新手指南：了解数据同步与授权管理方式'],
    go: '查看生命档案',
  },
});

type SuccessPageProps = {
  title: string;
  device: DeviceCatalogEntry;
  isApp: boolean;
  battery: number | null;
};

export function SuccessPage({ title, device, isApp, battery }: SuccessPageProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const { name } = device;
  const words = isApp ? WORDS.app : WORDS.device;
  const closeAll = () => {
    if (router.canDismiss()) router.dismissAll();
  };
  const foot = (
    <>
      <Button
        label={t(words.go)}
        onPress={() => {
          closeAll();
          router.push('/life-archive', { subTab: 'person', anchor: 'vitals' });
        }}
      />
      <ButtonRow>
        <Button kind="quiet" label={t('新手指南')} onPress={() => setIsGuideOpen(true)} />
        <Button
          kind="quiet"
          label={t('完成')}
          onPress={() => {
            closeAll();
            router.push('/life-archive-devices');
          }}
        />
      </ButtonRow>
    </>
  );
  return (
    <BindPage foot={foot}>
      <View>
        <DevicePicture device={device} width={156} />
        <View style={[styles.badge, { backgroundColor: palette.safe, borderColor: palette.bg }]}>
          <Icon name="checkmark" size={22} color={WHITE} />
        </View>
      </View>
      <Text role="heading" size="title" weight="700">
        {title}
      </Text>
      <Text size="body" tone="sub" style={styles.centred}>
        {tpl(t, words.bound, { name })}
      </Text>
      {battery !== null && (
        <View style={[styles.pill, { backgroundColor: hexToRgba(palette.safe, 0.12) }]}>
          <Icon name="battery-half-outline" size={16} tone="safe" />
          <Text size="detail" weight="600" tone="safe">
            {tpl(t, '戒指电量 {pct}% · 已建立实时连接', { pct: battery })}
          </Text>
        </View>
      )}
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        <Text weight="700">{t('接下来你可以')}</Text>
        {words.next.map((line) => (
          <Text key={line} size="body" tone="sub">
            {t(line)}
          </Text>
        ))}
      </View>
      <Sheet
        hasFoot
        open={isGuideOpen}
        title={tpl(t, '{name} · 新手指南', { name })}
        onClose={() => setIsGuideOpen(false)}
      >
        <SheetContent>
          {device.guide.map((line, index) => (
            <View key={line} style={styles.line}>
              <Text weight="700" tone="primaryDeep">
                {index + 1}
              </Text>
              <Text size="body" tone="sub" style={styles.words}>
                {t(line)}
              </Text>
            </View>
          ))}
        </SheetContent>
        <SheetFoot>
          <Button label={t('我知道了')} onPress={() => setIsGuideOpen(false)} />
        </SheetFoot>
      </Sheet>
    </BindPage>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    end: -10,
    bottom: -10,
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  card: { alignSelf: 'stretch', gap: 6, padding: 16, borderRadius: 18, borderWidth: 1 },
  line: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
