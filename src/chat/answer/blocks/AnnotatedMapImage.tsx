import { StyleSheet, View } from 'react-native';

import type { AnnotatedImageBlock, ZoneFinding } from '@/chat/conversation/chatMessage';
import { API } from '@/core/config/deployment';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import { useRichPalette } from '../richPalette';

import { LoadingPicture } from './LoadingPicture';
import { PictureCaption } from './PictureCaption';
import { zoneLabelOf, zoneMapOf, zoneOn } from './zones';

const colorOf = ({ status }: ZoneFinding) => (status === 'normal' ? PAINT.green : PAINT.coral);

/** What was seen on tongue, face or hand, marked where it was seen and told below. */
export function AnnotatedMapImage({ imageType, annotations, caption }: AnnotatedImageBlock) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const map = zoneMapOf(imageType);
  if (!map) return null;
  const findings = Array.isArray(annotations) ? withoutGaps(annotations as readonly ZoneFinding[]) : [];
  const text = t(caption || map.caption);

  return (
    <View style={styles.figure}>
      <View
        style={[styles.frame, LEFT_TO_RIGHT, { backgroundColor: colors.paper, borderColor: colors.border }]}
      >
        <LoadingPicture uri={`${API}/assets/${map.picture}`} label={text}>
          {findings.map((finding, index) => {
            const zone = zoneOn(map, finding.zone);
            return zone && <Marker key={index} finding={finding} x={zone.x} y={zone.y} />;
          })}
        </LoadingPicture>
      </View>
      {findings.length > 0 && (
        <View style={[styles.legend, { backgroundColor: colors.faint }]}>
          {findings.map((finding, index) => (
            <View key={index} style={styles.finding}>
              <View style={[styles.badge, { backgroundColor: colorOf(finding) }]}>
                <Sign finding={finding} />
              </View>
              <Text size="detail" color={colors.text} style={styles.words}>
                <Text size="detail" weight="700" color={colors.primary}>
                  {t(zoneLabelOf(finding.zone))}
                </Text>
                {`  ${finding.finding}`}
              </Text>
            </View>
          ))}
        </View>
      )}
      <PictureCaption icon="location-outline" text={text} />
    </View>
  );
}

const HALO = 34;

function Marker({ finding, x, y }: { finding: ZoneFinding; x: number; y: number }) {
  const color = colorOf(finding);
  return (
    <View style={[styles.halo, { left: `${x * 100}%`, top: `${y * 100}%`, backgroundColor: `${color}2E` }]}>
      <View style={[styles.dot, { backgroundColor: color, boxShadow: `0 2px 4px ${color}59` }]}>
        <Sign finding={finding} />
      </View>
    </View>
  );
}

const Sign = ({ finding }: { finding: ZoneFinding }) => (
  <Icon name={finding.status === 'normal' ? 'checkmark-sharp' : 'alert'} size={10} color={WHITE} />
);

const styles = StyleSheet.create({
  figure: { gap: 10 },
  frame: {
    aspectRatio: 1,
    borderRadius: 14,
    borderWidth: 1,
    overflow: 'hidden',
  },
  halo: {
    position: 'absolute',
    width: HALO,
    height: HALO,
    margin: -HALO / 2,
    borderRadius: HALO / 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  legend: { gap: 6, paddingHorizontal: 12, paddingVertical: 10, borderRadius: 12 },
  finding: { flexDirection: 'row', gap: 8 },
  badge: {
    width: 16,
    height: 16,
    marginTop: 2,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1 },
});
