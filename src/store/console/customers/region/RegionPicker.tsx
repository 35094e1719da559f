import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { reasonOf } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { GhostBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';
import { Waiting } from '@/store/kit/Waiting';

import { composeRegion, fetchCities, fetchProvinces } from './regionApi';

type RegionPickerProps = {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** Gets a text such as "浙江省 杭州市". */
  onPick: (region: string) => void;
};

/** Spares staff the typing of a place; the field that opens it can always be filled by hand. */
export function RegionPicker({ visible, title, onClose, onPick }: RegionPickerProps) {
  const [province, setProvince] = useState('');
  const { data: regions, error } = useResource(
    openResource(['china-regions', province], () => (province ? fetchCities(province) : fetchProvinces())),
    { enabled: visible },
  );

  const close = () => {
    setProvince('');
    onClose();
  };
  const pick = (city?: string) => {
    onPick(composeRegion(province, city));
    close();
  };

  return (
    <ConsoleSheet
      visible={visible}
      title={title}
      subtitle={`${province || '选择省份'} · 选到市即可`}
      onClose={close}
    >
      {!!province && (
        <GhostBtn icon="chevron-back" label="全部省份" onPress={() => setProvince('')} style={styles.back} />
      )}
      {regions ? (
        <ScrollView style={styles.list} contentContainerStyle={styles.entries}>
          {regions.map(({ name }) => (
            <Entry
              key={name}
              name={name}
              icon={province ? 'checkmark' : 'chevron-forward'}
              onPress={() => (province ? pick(name) : setProvince(name))}
            />
          ))}
          {!!province && <Entry name={`只到省一级（${province}）`} icon="checkmark" onPress={() => pick()} />}
        </ScrollView>
      ) : error ? (
        <Failure text={reasonOf(error, '地区列表加载失败，可直接手填。')} />
      ) : (
        <Waiting text="正在加载地区…" />
      )}
    </ConsoleSheet>
  );
}

type EntryProps = { name: string; icon: IconName; onPress: () => void };

const Entry = ({ name, icon, onPress }: EntryProps) => (
  <Touch onPress={onPress} style={styles.entry}>
    <View style={styles.tile}>
      <ConsoleText style={styles.name}>{name}</ConsoleText>
      <Icon name={icon} size={16} color={MK.dim} />
    </View>
  </Touch>
);

const Failure = ({ text }: { text: string }) => (
  <View style={styles.failure}>
    <Icon name="cloud-offline-outline" size={34} color={MK.dim} />
    <ConsoleText tone="red" style={styles.centred}>
      {text}
    </ConsoleText>
    <ConsoleText size="detail" tone="sub" style={styles.centred}>
      关掉这个窗口，直接在输入框里写「省 市」也能用。
    </ConsoleText>
  </View>
);

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginLeft: 20 * REACH, marginBottom: 8 * REACH },
  list: { maxHeight: 380 * REACH },
  entries: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 16 * REACH,
    paddingBottom: 20 * REACH,
  },
  entry: { width: '50%', padding: 4 * REACH },
  tile: {
    flexGrow: 1,
    minHeight: 50 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * REACH,
    paddingVertical: 4 * REACH,
    paddingHorizontal: 14 * REACH,
    borderRadius: 16 * REACH,
    backgroundColor: MK.card,
  },
  name: { flex: 1 },
  failure: { alignItems: 'center', gap: 10 * REACH, paddingVertical: 36 * REACH, paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
});
