import { manufacturer as phoneMaker } from 'expo-device';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDevices } from '@/core/devices/deviceRecords';
import { Choices } from '@/core/form/Choices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

import { BindNote } from '../binding/BindPage';
import { matchCatalogByRecord } from '../catalogue/deviceCatalogue';
import { ALL_KINDS, HARDWARE, HEALTH_APPS, MEDICAL_DEVICES, MEDICAL_KINDS } from './healthSources';

/** From where health data can come into the archive. Everything leads to the devices, where it is added. */
export function LifeArchiveAddDataScreen() {
  const { palette, t } = useSettings();
  const [kind, setKind] = useState(ALL_KINDS);
  const { data: devices = [] } = useDevices();
  const bound = new Set(devices.map((device) => matchCatalogByRecord(device)?.key));
  const shown = MEDICAL_DEVICES.filter(({ category }) => kind === ALL_KINDS || category === kind);
  return (
    <Screen>
      <PageHeader title={t('添加健康数据')} />
      <View style={styles.page}>
        <BindNote>{t('目前能读取的是戒指和体脂秤，其他来源的数据要等厂家开放')}</BindNote>
        <Section title={t('穗穗硬件')}>
          {HARDWARE.map(({ name, icon, device }) => (
            <Source key={name} isCard>
              <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
                <Icon name={icon} size={20} tone="primaryDeep" />
              </View>
              <Named name={name} state={bound.has(device) && t('已绑定')} />
            </Source>
          ))}
        </Section>
        <Section title={t('健康应用')}>
          {HEALTH_APPS.map(({ name, color, letter, maker }) => (
            <Source key={name} isCard>
              {/* The same colours by day and by night: a dark letter needs its light ground. */}
              <View style={[styles.tile, styles.light]}>
                <View style={[styles.tile, { backgroundColor: `${color}15` }]}>
                  <Text size="heading" weight="700" style={{ color }}>
                    {letter}
                  </Text>
                </View>
              </View>
              <Named name={name} state={!!maker && maker === phoneMaker?.toLowerCase() && t('当前机型')} />
            </Source>
          ))}
        </Section>
        <Section title={t('医疗器械')}>
          <View style={styles.wide}>
            <Choices
              label={t('医疗器械')}
              options={MEDICAL_KINDS}
              nameOf={t}
              isChosen={(one) => one === kind}
              onChoose={setKind}
            />
          </View>
          {shown.map(({ name }) => (
            <Source key={name}>
              <Text weight="600" style={styles.words}>
                {t(name)}
              </Text>
              <Icon name="chevron-forward" size={16} tone="dim" />
            </Source>
          ))}
        </Section>
      </View>
    </Screen>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" size="heading" weight="700" style={styles.wide}>
      {title}
    </Text>
    {children}
  </View>
);

type NamedProps = { name: string; state: string | false };

function Named({ name, state }: NamedProps) {
  const { t } = useSettings();
  return (
    <View style={styles.words}>
      <Text size="body" weight="600">
        {t(name)}
      </Text>
      {!!state && (
        <Text size="note" tone="safe">
          {state}
        </Text>
      )}
    </View>
  );
}

/** A card beside another, or a row of its own. */
function Source({ isCard = false, children }: { isCard?: boolean; children: ReactNode }) {
  const { palette, fontScale } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch
      onPress={router.to('/life-archive-devices')}
      style={[
        styles.source,
        isCard ? styles.card : styles.row,
        isCard && fontScale >= 1.3 && styles.wide,
        { backgroundColor: palette.card, borderColor: palette.border },
      ]}
    >
      {children}
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 28,
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  section: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  wide: { width: '100%', flexBasis: '100%' },
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 20,
    borderWidth: 1,
  },
  // Two in a row; the last one alone fills its own.
  card: { flexBasis: '45%', flexGrow: 1, minHeight: 72, padding: 12 },
  row: { width: '100%', minHeight: 56, paddingHorizontal: 16 },
  tile: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  light: { backgroundColor: WHITE },
  words: { flex: 1 },
});
