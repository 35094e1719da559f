import type { SolarTermName } from './solarTerms';

const SKY_TEXTS: Record<SolarTermName, string> = {
  立春: '春气始至，风木当令',
  雨水: '湿气渐生，宜护脾胃',
  惊蛰: '阳气升发，肝木条达',
  春分: '昼夜均分，阴阳相半',
  清明: '清气上升，宜疏肝',
  谷雨: '雨生百谷，湿重困脾',
  立夏: '夏气始通，心火渐旺',
  小满: '湿热并至，宜清宜利',
  芒种: '暑湿相蒸，勿贪凉',
  夏至: '阳极阴生，宜静养心',
  小暑: '暑热伤津，宜酸甘',
  大暑: '湿热最盛，护脾阳',
  立秋: '燥气初起，宜润肺',
  处暑: '暑气渐退，燥邪当令',
  白露: '昼夜温差大，护肩颈',
  秋分: '燥金用事，养阴为先',
  寒露: '寒从足起，勿露脚踝',
  霜降: '寒气渐重，宜温补',
  立冬: '冬气闭藏，宜早卧晚起',
  小雪: '寒湿交加，护腰腹',
  大雪: '阳气潜藏，宜温肾',
  冬至: '阴极阳生，一阳来复',
  小寒: '寒邪最盛，护阳气',
  大寒: '岁末严寒，养精蓄锐',
};

/** What stands where the weather would, while none is known. */
export function seasonalSkyText(term: string): string {
  return SKY_TEXTS[term as SolarTermName] ?? '四时有序，顺时而养';
}
