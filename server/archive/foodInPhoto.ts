import type { FoodRecognition } from '@/body/calories/calories';
import type { SentFile } from '../core/fileTypes';
import { picturePixels } from '../core/picturePixels';

const SIDE = 32;
/** A usual plate, in grams. */
const PORTION = 400;
const LEAST_SHARE = 0.08;
const LEAST_FOOD = 0.3;

type Hue = { hue: number; saturation: number; value: number };

/** What a colour on a plate most often is, with what a hundred grams of it hold. */
const FOODS = [
  {
    name: '绿叶菜',
    per100: { kcal: 45, protein: 2.2, fat: 2.5, carb: 4 },
    is: ({ hue, saturation, value }: Hue) => hue > 65 && hue < 170 && saturation > 0.2 && value > 0.15,
  },
  {
    name: '鸡蛋或豆制品',
    per100: { kcal: 150, protein: 12, fat: 10, carb: 3 },
    is: ({ hue, saturation, value }: Hue) => hue > 42 && hue <= 65 && saturation > 0.4 && value > 0.6,
  },
  {
    name: '番茄、胡萝卜等红黄蔬果',
    per100: { kcal: 35, protein: 1, fat: 0.3, carb: 7.5 },
    is: ({ hue, saturation, value }: Hue) => (hue < 28 || hue > 345) && saturation > 0.65 && value > 0.6,
  },
  {
    name: '肉类或酱烧菜',
    per100: { kcal: 210, protein: 18, fat: 14, carb: 4 },
    is: ({ hue, saturation, value }: Hue) => (hue < 42 || hue > 345) && saturation > 0.3 && value <= 0.7,
  },
  {
    name: '米饭或面食',
    per100: { kcal: 130, protein: 3, fat: 0.5, carb: 28 },
    is: ({ hue, saturation, value }: Hue) =>
      hue > 20 && hue <= 65 && saturation > 0.06 && saturation <= 0.4 && value > 0.7,
  },
];

/** Goes by the colours in the middle, which is all that can be told without a model. White is the plate. */
export async function foodInPhoto(file: SentFile): Promise<FoodRecognition> {
  const pixels = await picturePixels(file, (picture) =>
    picture
      .resize(SIDE * 2, SIDE * 2, { fit: 'cover' })
      .extract({ left: SIDE / 2, top: SIDE / 2, width: SIDE, height: SIDE }),
  );
  const counts = new Map<(typeof FOODS)[number], number>();
  for (let at = 0; at < pixels.length; at += 3) {
    const colour = hueOf(pixels[at], pixels[at + 1], pixels[at + 2]);
    const food = FOODS.find(({ is }) => is(colour));
    if (food) counts.set(food, (counts.get(food) ?? 0) + 1);
  }
  const shares = [...counts]
    .map(([food, count]) => ({ ...food, share: count / SIDE ** 2 }))
    .filter(({ share }) => share >= LEAST_SHARE)
    .sort((a, b) => b.share - a.share);
  const whole = shares.reduce((sum, { share }) => sum + share, 0);
  if (whole < LEAST_FOOD) return { items: [] };

  const total = (part: keyof (typeof FOODS)[number]['per100']) =>
    shares.reduce((sum, { share, per100 }) => sum + ((share / whole) * PORTION * per100[part]) / 100, 0);
  const grams = (part: 'protein' | 'fat' | 'carb') => Math.round(total(part) * 10) / 10;
  return {
    items: shares.map(({ name, share }) => ({
      name,
      confidence: Math.round(Math.min(0.55, 0.3 + share / 2) * 100) / 100,
    })),
    totalKcal: Math.round(total('kcal')),
    totalProtein: grams('protein'),
    totalFat: grams('fat'),
    totalCarb: grams('carb'),
    note: `本机服务只看得出颜色，按一盘约 ${PORTION} 克估算，请照实际修改`,
  };
}

function hueOf(red: number, green: number, blue: number): Hue {
  const most = Math.max(red, green, blue);
  const span = most - Math.min(red, green, blue);
  const sixth =
    span === 0
      ? 0
      : most === red
        ? (green - blue) / span
        : most === green
          ? 2 + (blue - red) / span
          : 4 + (red - green) / span;
  return { hue: (sixth * 60 + 360) % 360, saturation: most ? span / most : 0, value: most / 255 };
}
