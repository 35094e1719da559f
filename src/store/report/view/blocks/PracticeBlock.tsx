import { StyleSheet, View } from 'react-native';

import { PictureView } from '@/core/screen/PictureView';
import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { acupointImage } from '../../model/evidence';
import type { Wellness6Item, WellnessLayerTitle } from '../../model/reportDoc';
import { METRIC_NAMES } from '../../wording/practices';
import { QrCodeBox } from '../paper/QrCodeBox';
import { Bold, Ink } from '../paper/type';

type PracticeBlockProps = { item: Wellness6Item; layer: WellnessLayerTitle; number: number };

export function PracticeBlock({ item, layer, number }: PracticeBlockProps) {
  const { name, subType, microType, adaptNote, materials, detail, ratio, steps, taboo } = item;
  return (
    <View style={styles.practice}>
      <Ink size="detail" weight="700" color={P.brand}>
        （{number}）{name}
      </Ink>
      {subType && microType && (
        <Ink size="mark" color={P.tick}>
          {layer} › {subType} › {microType}
        </Ink>
      )}
      <Ink size="mark" color={P.tick}>
        {termsOf(item)}
      </Ink>
      {!!adaptNote && (
        <Ink size="mark" color={P.brand}>
          为什么给你这条：{adaptNote}
        </Ink>
      )}
      {!!materials && materials !== '无需' && (
        <Ink size="mark" color={P.tick}>
          所需：{materials}
        </Ink>
      )}
      {detail.map(({ label, value }) => (
        <Ink key={label} size="note">
          <Bold style={styles.detail}>{label}：</Bold>
          {value}
        </Ink>
      ))}
      {!!ratio && <Ink size="note">配比 / 用量：{ratio}</Ink>}
      <View style={styles.steps}>
        {steps.map((step, i) => (
          <Ink key={i} size="note">
            {i + 1}. {step}
          </Ink>
        ))}
      </View>
      {item.acupoints && <Acupoints points={item.acupoints} />}
      {item.video && <Video video={item.video} />}
      {!!taboo && (
        <Ink size="mark" color="#B23A2E">
          禁忌：{taboo}
        </Ink>
      )}
    </View>
  );
}

const termsOf = (item: Wellness6Item) =>
  [
    item.practiceTime && `建议时段 ${item.practiceTime}`,
    item.durationMin && `约 ${item.durationMin} 分钟`,
    item.intensity && `负荷 ${item.intensity}/5`,
    item.effectLabel && `功效 ${item.effectLabel}${item.effectGain ? ` ${item.effectGain}/5` : ''}`,
    `打卡口径 ${METRIC_NAMES[item.metricKey]}`,
  ]
    .filter(Boolean)
    .join(' · ');

const Acupoints = ({ points }: { points: NonNullable<Wellness6Item['acupoints']> }) => (
  <View style={styles.points}>
    {points.map(({ code, name, method }) => (
      <View key={code} style={styles.point}>
        <PictureView
          source={acupointImage(code)}
          alt={`${name}定位图`}
          contentFit="contain"
          style={styles.place}
        />
        <Ink size="mark" weight="700" color={P.brand}>
          {name}
        </Ink>
        <Ink size="mark" color={P.sub}>
          {method}
        </Ink>
      </View>
    ))}
  </View>
);

const Video = ({ video: { title, url, poster } }: { video: NonNullable<Wellness6Item['video']> }) => (
  <View style={styles.video}>
    <PictureView source={poster} alt={title} contentFit="cover" style={styles.poster} />
    <View style={styles.videoText}>
      <Ink size="mark" weight="700">
        示范视频：{title}
      </Ink>
      <Ink size="mark" color={P.sub}>
        用澄岚 APP 或微信扫右侧二维码观看
      </Ink>
      <Ink size="mark" color={P.tick} numberOfLines={1}>
        {url}
      </Ink>
    </View>
    <QrCodeBox value={url} size={54} label="扫码看视频" />
  </View>
);

const styles = StyleSheet.create({
  practice: {
    gap: 3 * REACH,
    marginTop: 6 * REACH,
    marginBottom: 12 * REACH,
    paddingLeft: 10 * REACH,
    borderLeftWidth: 2,
    borderColor: P.line,
  },
  detail: { color: P.tick },
  steps: { gap: 2 * REACH, marginVertical: 4 * REACH },
  points: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 * REACH },
  point: { width: `${100 / 3}%`, padding: 4 * REACH },
  place: { width: '100%', aspectRatio: 1, borderRadius: 4, backgroundColor: '#f4f6f8' },
  video: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10 * REACH,
    marginVertical: 4 * REACH,
    padding: 10 * REACH,
    borderRadius: 6,
    backgroundColor: P.wash,
  },
  poster: { width: 52 * REACH, height: 52 * REACH, borderRadius: 4, backgroundColor: '#eef1f4' },
  videoText: { flex: 1, gap: 2 * REACH },
});
