import { useState } from 'react';

import { Field } from '@/core/form/Field';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { GhostBtn } from '@/store/kit/buttons';

import { RegionPicker } from '../region/RegionPicker';

const PLACES = [
  {
    field: 'birthPlace',
    label: '出生地（可选）',
    hint: '点右侧选择，或直接写「浙江 杭州」',
    title: '选择出生地',
  },
  {
    field: 'currentPlace',
    label: '当前所在地（可选）',
    hint: '不住在出生地时填这里，调养方向会参考',
    title: '选择当前所在地',
  },
] as const;

type PlaceFieldsProps = { record: VirozaCustomer; onChange: (fields: Partial<VirozaCustomer>) => void };

export function PlaceFields({ record, onChange }: PlaceFieldsProps) {
  const [picked, setPicked] = useState<(typeof PLACES)[number] | null>(null);
  return (
    <>
      {PLACES.map((place) => (
        <Field
          key={place.field}
          label={place.label}
          placeholder={place.hint}
          value={record[place.field] ?? ''}
          onChangeText={(text) => onChange({ [place.field]: text })}
          right={<GhostBtn icon="map-outline" label="选择" onPress={() => setPicked(place)} />}
        />
      ))}
      <RegionPicker
        visible={!!picked}
        title={picked?.title ?? ''}
        onClose={() => setPicked(null)}
        onPick={(region) => picked && onChange({ [picked.field]: region })}
      />
    </>
  );
}
