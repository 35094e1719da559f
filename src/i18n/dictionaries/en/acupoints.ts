import type { UiDictionary } from '../uiDictionary';

/** Where the points of the body lie and how they are pressed. */
export const ACUPOINTS_EN: UiDictionary = {
  标准穴位定位: 'Standard Acupoint',
  归经: 'Meridian',
  标准定位: 'Where it is',
  常用刺激法: 'How to do it',
  操作提示: 'Caution',
  '示意定位 · 以文字描述为准': 'A rough sketch · Go by the description',
  查看矢量示意: 'Show Sketch',
  查看定位图: 'Show Chart',
  '定位图 · 仍需以文字定位为准': 'Chart · Go by the description',

  '外膝眼下四横指，胫骨前缘外侧一横指处。':
    'Four finger widths below the outer dimple of the kneecap, one finger width outside the edge of the shinbone.',
  '外踝尖上八寸，膝与踝的正中间，胫骨前缘外侧两横指处。':
    'Halfway between knee and ankle, two finger widths outside the edge of the shinbone.',
  '内踝尖上四横指，胫骨内侧缘的后方。':
    'Four finger widths above the tip of the inner ankle, just behind the shinbone.',
  '足背第一、二跖骨之间，往脚踝方向推到推不动的凹陷处。':
    'On the back of the foot: slide up between the bones of the big and the second toe until they stop you.',
  '蜷足时足底前三分之一的凹陷处。':
    'In the hollow that appears in the front third of the sole when you curl your toes.',
  '内踝尖与跟腱之间的凹陷处。': 'In the hollow between the tip of the inner ankle and the Achilles tendon.',
  '两耳尖连线与头顶正中线的交点。':
    'On top of the head, in the middle of the line from the tip of one ear to the other.',
  '两眉头的正中间。': 'Midway between the inner ends of the eyebrows.',
  '眉梢与外眼角之间，向后一横指的凹陷处。':
    'In the hollow one finger width behind the middle between the end of the eyebrow and the outer corner of the eye.',
  '内眼角稍上方的凹陷处。': 'In the hollow just above the inner corner of the eye.',
  '鼻翼外缘的中点旁，法令纹里。': 'Beside the middle of the nostril’s outer edge, in the fold of the cheek.',
  '后脑骨下缘，颈后两条大筋外侧的凹陷处。':
    'At the back of the head, in the hollows below the skull on the outer sides of the two big neck muscles.',
  '低头时颈后最高的骨头与肩峰连线的中点。':
    'Halfway between the bone that sticks out most at the back of your bent neck and the tip of the shoulder.',
  '腕横纹上三横指，两条筋之间。':
    'On the inside of the forearm, three finger widths above the wrist crease, between the two tendons.',
  '腕横纹的小指一侧，筋内侧的凹陷处。':
    'On the wrist crease, on the side of the little finger, in the hollow inside the tendon.',
  '握拳时小指尖落到掌心的地方。': 'Where the tip of the little finger touches the palm when you make a fist.',
  '两手虎口交叉，食指尖压到腕上方骨缝的地方。':
    'Interlock your hands between thumb and index finger: the tip of the index finger lies on it, in the gap of the bone above the wrist.',
  '手背第一、二掌骨之间，靠近食指一侧的中点。':
    'On the back of the hand between thumb and index finger, at the middle of the index finger’s hand bone.',
  '胸骨正中，两乳头连线的中点。': 'In the middle of the breastbone, between the nipples.',
  '肚脐与胸骨下端连线的中点。': 'Halfway between the navel and the lower end of the breastbone.',
  '肚脐正下方两横指处。': 'Two finger widths straight below the navel.',
  '肚脐正下方四横指处。': 'Four finger widths straight below the navel.',
  '第三胸椎棘突下，旁开两横指。':
    'On the upper back, two finger widths beside the spine, below the third thoracic vertebra.',
  '第十一胸椎棘突下，旁开两横指。':
    'On the back, two finger widths beside the spine, below the eleventh thoracic vertebra.',
  '与肚脐同高的腰椎旁，旁开两横指。':
    'On the lower back at the height of the navel, two finger widths beside the spine.',

  '屈膝，髌骨内上角往上三横指，大腿内侧肌肉隆起处。':
    'With your knee bent: three finger widths above the inner upper corner of the kneecap, on the bulge of the muscle.',
  '掌心朝上，腕横纹的拇指一侧，摸得到脉搏的凹陷处。':
    'With your palm up: on the wrist crease, on the side of the thumb, in the hollow where you feel your pulse.',
  '屈肘成直角，肘横纹外侧的尽头与骨突之间的凹陷处。':
    'With your elbow bent at a right angle: in the hollow between the outer end of the crease and the bone.',

  血海: 'Xuehai (SP10)',
  太渊: 'Taiyuan (LU9)',
  曲池: 'Quchi (LI11)',
  丰隆: 'Fenglong (ST40)',
  百会: 'Baihui (GV20)',
  印堂: 'Yintang (EX-HN3)',
  睛明: 'Jingming (BL1)',
  迎香: 'Yingxiang (LI20)',
  风池: 'Fengchi (GB20)',
  肩井: 'Jianjing (GB21)',
  少府: 'Shaofu (HT8)',
  列缺: 'Lieque (LU7)',
  膻中: 'Danzhong (CV17)',
  中脘: 'Zhongwan (CV12)',
  肺俞: 'Feishu (BL13)',
  脾俞: 'Pishu (BL20)',
  肾俞: 'Shenshu (BL23)',

  怀孕时穴位先放下: 'Not during pregnancy',
  '用指腹，避开眼球': 'Use the fingertip and keep off the eyeball',
  '不要压住脉搏；怀孕时穴位先放下':
    'Press gently, never so hard that you stop the pulse, and not during pregnancy',
  '饭后一小时内不按；怀孕时穴位先放下': 'Not within an hour after a meal, and not during pregnancy',

  足阳明胃经: 'Stomach meridian (foot)',
  足太阴脾经: 'Spleen meridian (foot)',
  足少阴肾经: 'Kidney meridian (foot)',
  足太阳膀胱经: 'Bladder meridian (foot)',
  足少阳胆经: 'Gallbladder meridian (foot)',
  手阳明大肠经: 'Large intestine meridian (hand)',
  手厥阴心包经: 'Pericardium meridian (hand)',
  手少阴心经: 'Heart meridian (hand)',
  手太阴肺经: 'Lung meridian (hand)',
  督脉: 'Governing Vessel',
  任脉: 'Conception Vessel',
  经外奇穴: 'Outside the meridians',

  小腿外侧: 'outside of the lower leg',
  大腿内侧: 'inside of the thigh',
  肘部: 'elbow',
  小腿内侧: 'inside of the lower leg',
  足背: 'back of the foot',
  足底: 'sole',
  足踝内侧: 'inside of the ankle',
  头顶: 'top of the head',
  面部: 'face',
  头侧: 'side of the head',
  颈后: 'back of the neck',
  肩部: 'shoulder',
  前臂内侧: 'inside of the forearm',
  手腕: 'wrist',
  手掌: 'palm',
  手背: 'back of the hand',
  胸部: 'chest',
  上腹: 'upper belly',
  下腹: 'lower belly',
  背部: 'back',
  腰部: 'lower back',

  '{one}或{other}': '{one} or {other}',
  '{n} 下': '{n} times',
  按揉: 'press and rub',
  点按: 'press with the fingertip',
  轻按: 'press lightly',
  拿按: 'squeeze',
  掐按: 'press with the nail',
  掌揉: 'rub with the palm',
  搓擦: 'rub briskly',
  叩击: 'tap',
  温和灸: 'warm with moxa',
  隔姜灸: 'warm with moxa on a slice of ginger',
};
