/** By weather code: the word for it, and its sign in the app's icon font. */
export const SKIES: Record<number, { text: string; icon: string; color: string }> = {
  0: { text: '晴', icon: 'sunny', color: '#F59E0B' },
  1: { text: '晴间多云', icon: 'partly-sunny', color: '#F5A623' },
  2: { text: '多云', icon: 'cloudy', color: '#8FA3BF' },
  3: { text: '阴天', icon: 'cloud', color: '#8A93A6' },
  61: { text: '小雨', icon: 'rainy', color: '#4A90D9' },
  71: { text: '小雪', icon: 'snow', color: '#7FB2E5' },
};
