/*
 * Introduces scanning things with the camera for points and leads on to the scanner at `/scan`.
 * The grid of kinds is built from the `SCANNED_KINDS` table, so names, icons, colours and points
 * are changed there and not here. A remote flag decides whether a notice about recognition is
 * added.
 */
import { StyleSheet, View } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { PointsCard, PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { PointsPage } from '../look/PointsPage';
import { TintedIcon } from '../look/SolidIcon';

import { SCANNED_KINDS } from './scannedKinds';

/** What the camera may be held at, and the way to it. */
export function FubaoScanScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  // When the flag is off, the notice says that things in photos are not recognised yet and bring
  // no points until they are. The button below does not depend on the flag and still opens the
  // scanner.
  const knowsThings = useRemoteConfig().flag('KNOWS_THINGS', true);
  // Each card takes its figure from the table, so a plant with 5 points reads +5. Titles serve as
  // React keys and must stay distinct. The 10 points in the closing sentence are part of the
  // translated text, so a change to `FIRST_SCAN_POINTS` does not reach it.
  return (
    <PointsPage title={t('守护万物')}>
      <PointsCard style={styles.intro}>
        <TintedIcon name="camera" color={POINTS_COLORS.violet} size={88} />
        <Text role="heading" aria-level={2} size="title" weight="700">
          {t('AI 扫描积福')}
        </Text>
        <Text size="body" tone="sub" style={styles.centred}>
          {t('使用 AI 识别世间万物，每识别一种事物即可获得相应福气值。识别越多，福气越厚！')}
        </Text>
        {!knowsThings && (
          <Text size="body" weight="600" style={styles.centred}>
            {t('现在还认不出照片里的事物，认出来以后才有福气。')}
          </Text>
        )}
      </PointsCard>
      <PointsHead title={t('可识别类型')} />
      <View style={styles.kinds}>
        {Object.values(SCANNED_KINDS).map(({ title, icon, color, points }) => (
          <PointsCard key={title} style={styles.kind}>
            <TintedIcon name={icon} color={color} size={48} />
            <Text weight="600" style={styles.centred}>
              {t(title)}
            </Text>
            <Text size="detail" weight="600" color={POINTS_COLORS.goldInk}>
              {tpl(t, '+{n} 福气', { n: points })}
            </Text>
          </PointsCard>
        ))}
      </View>
      <Button icon="camera" label={t('开始扫描')} onPress={router.to('/scan')} />
      <Text size="note" tone="sub" style={styles.centred}>
        {t('每日首次扫描额外获得 10 点福气')}
      </Text>
    </PointsPage>
  );
}

/**
 * A basis of 40% puts two kinds on a row, since a third would need 120%. Growing then fills the
 * rest of the width.
 */
const styles = StyleSheet.create({
  intro: { alignItems: 'center', paddingVertical: 24 },
  centred: { textAlign: 'center' },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  kind: { flexBasis: '40%', flexGrow: 1, alignItems: 'center', gap: 6 },
});
