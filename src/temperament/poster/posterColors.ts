import { blendHex } from '@/core/theme/skins';

export const tintColor = (color: string): string => blendHex(color, '#FFFFFF', 0.55);
