import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg';

import { fieldsOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { Shares } from './Shares';
import { vizStyles } from './vizStyles';

const NEUTRAL = { main: PAINT.grass, sub: PAINT.ocean, accent: PAINT.chalk };
const SHARES = [0.6, 0.3, 0.1];
const LONGEST_NOTE = 60;

/** Somebody dressed in the colours of the day; the ring of light tells how much there is of each. */
export function ColorRatio({ detail }: { detail: TaskDetail }) {
  const { t } = useSettings();
  const { auto, favorable } = fieldsOf(detail.outfitSpec);
  const own = fieldsOf(auto);
  const colors = {
    main: str(own.main) || NEUTRAL.main,
    sub: str(own.sub) || NEUTRAL.sub,
    accent: str(own.accent) || NEUTRAL.accent,
  };
  const all = [colors.main, colors.sub, colors.accent];
  const element = str(fieldsOf(favorable).element);
  return (
    <View style={vizStyles.row}>
      <Wearer colors={colors} />
      <View style={vizStyles.words}>
        <Text size="note" tone="sub">
          {t('喜用')}
        </Text>
        <Text size="title" weight="700">
          {t(element) || '—'}
        </Text>
        <View style={styles.swatches}>
          {all.map((color, index) => (
            <View key={index} style={[styles.swatch, { backgroundColor: color }]} />
          ))}
        </View>
        <Text size="note">{t('主 6 : 辅 3 : 点缀 1')}</Text>
        <Text size="note" tone="sub">
          {favorable ? t('按喜用神自动生成') : t('缺少喜用神，暂用中性配色')}
        </Text>
        {!favorable && !!detail.note && (
          <Text size="note" tone="sub">
            {str(detail.note).slice(0, LONGEST_NOTE)}
          </Text>
        )}
      </View>
    </View>
  );
}

type Cloth = { color: string; id: string; fades?: boolean };

/** Light falls on it from above. */
const ClothLight = ({ color, id, fades }: Cloth) => (
  <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
    <Stop offset="0" stopColor={color} stopOpacity={0.72} />
    <Stop offset="0.4" stopColor={color} />
    <Stop offset="1" stopColor={color} stopOpacity={fades ? 0 : 0.9} />
  </LinearGradient>
);

function Wearer({ colors }: { colors: typeof NEUTRAL }) {
  const id = useId();
  const gold = PAINT.straw;
  return (
    <Svg width={124} height={164} viewBox="70 10 460 610">
      <Defs>
        <ClothLight id={`${id}robe`} color={colors.main} fades />
        <ClothLight id={`${id}sleeve`} color={colors.sub} />
        <RadialGradient id={`${id}skin`} cx="45%" cy="40%" r="70%">
          <Stop offset="0" stopColor="#FFF6EC" />
          <Stop offset="0.7" stopColor="#F6DCC6" />
          <Stop offset="1" stopColor="#DDB79B" />
        </RadialGradient>
        <RadialGradient id={`${id}halo`} cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#FFE9B0" stopOpacity={0.7} />
          <Stop offset="1" stopColor="#9C86FF" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={300} cy={210} r={200} fill={`url(#${id}halo)`} />
      <Circle cx={300} cy={215} r={176} fill="none" stroke={gold} strokeWidth={2} />
      <Shares
        cx={300}
        cy={215}
        r={158}
        strokeWidth={24}
        shares={SHARES}
        colors={[colors.main, colors.sub, colors.accent]}
      />
      <Path
        d="M300 285C250 290 205 312 186 360C168 410 176 470 182 540L176 620H424L418 540C424 470 432 410 414 360C395 312 350 290 300 285Z"
        fill="#FFFFFF"
        opacity={0.9}
      />
      <Path
        d="M300 285C250 290 205 312 186 360C168 410 176 470 182 540L176 620H424L418 540C424 470 432 410 414 360C395 312 350 290 300 285Z"
        fill={`url(#${id}robe)`}
      />
      <Path d="M276 284L300 322L324 284L318 276H282Z" fill="#EBCBB2" />
      <Path d="M334 286C322 330 300 380 262 446L232 440C276 380 300 330 314 284Z" fill={colors.accent} />
      <Path d="M266 286C278 330 300 380 338 446L368 440C324 380 300 330 286 284Z" fill={colors.accent} />
      <Path d="M286 284C300 330 324 380 368 440" fill="none" stroke={gold} strokeWidth={3} />
      <Path d="M186 452C240 474 360 474 414 452L416 490C360 512 240 512 184 490Z" fill={colors.accent} />
      <Path d="M186 460C240 482 360 482 414 460" stroke={gold} strokeWidth={3} fill="none" />
      <Path
        d="M196 338C150 380 120 450 132 520C150 560 230 540 292 470C300 452 296 436 284 430C250 440 224 430 214 400Z"
        fill={`url(#${id}sleeve)`}
      />
      <Path
        d="M404 338C450 380 480 450 468 520C450 560 370 540 308 470C300 452 304 436 316 430C350 440 376 430 386 400Z"
        fill={`url(#${id}sleeve)`}
      />
      <Path
        d="M134 518C152 556 232 538 292 470M466 518C448 556 368 538 308 470"
        fill="none"
        stroke={gold}
        strokeWidth={3}
      />
      <Path
        d="M262 446C270 428 296 424 318 434C330 440 330 452 318 458C300 468 274 468 264 460Z"
        fill={`url(#${id}skin)`}
      />
      <Path
        d="M338 444C330 426 304 424 288 436C280 444 284 454 296 458C314 464 334 462 340 456Z"
        fill={`url(#${id}skin)`}
      />
      <G y={20}>
        <Path d="M280 240V292C290 306 310 306 320 292V240Z" fill="#EBCBB2" />
        <Path
          d="M300 112C260 112 244 146 246 182C248 222 272 258 300 260C328 258 352 222 354 182C356 146 340 112 300 112Z"
          fill={`url(#${id}skin)`}
        />
        <Path
          d="M300 98C246 98 236 146 242 190C250 176 252 158 262 146C284 152 316 152 338 146C348 158 350 176 358 190C364 146 354 98 300 98Z"
          fill="#2A2050"
        />
        <Ellipse cx={300} cy={86} rx={27} ry={23} fill="#2A2050" />
        <Rect x={258} y={90} width={84} height={5} rx={2} fill="#E8C877" />
        <G fill="none" stroke="#5C4436" strokeLinecap="round">
          <Path d="M268 184C274 190 284 190 289 185M311 185C316 190 326 190 332 184" strokeWidth={3.4} />
          <Path d="M288 228C296 233 304 233 312 228" stroke="#B5685A" strokeWidth={3.4} />
        </G>
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', paddingVertical: 4 },
  swatch: {
    width: 26,
    height: 26,
    marginEnd: -6,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: WHITE,
    boxShadow: '0 1px 4px rgba(40, 20, 90, 0.25)',
  },
});
