import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';

import type { ZodererPostKind } from '../feed/feedRecords';
import { FeedText } from '../look/FeedLook';
import { useQcStyles } from '../look/feedColors';
import { QC_KIND_LABEL, QC_KIND_META } from '../look/qc';

/** What kind of post it is, with more about it behind. */
export function KindLine({ kind, children }: { kind: ZodererPostKind; children?: ReactNode }) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  // Rows may come from a later version.
  const known = Object.hasOwn(QC_KIND_META, kind) ? kind : 'chat';
  const { icon, color } = QC_KIND_META[known];
  return (
    <View style={qcStyles.metaRow}>
      <Icon name={icon} size={13} color={color} />
      <FeedText look="metaText" numberOfLines={1} style={{ flexShrink: 1 }}>
        {t(QC_KIND_LABEL[known])}
        {children}
      </FeedText>
    </View>
  );
}
