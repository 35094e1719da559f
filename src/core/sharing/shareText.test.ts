import * as Clipboard from 'expo-clipboard';
import { Linking } from 'react-native';

import { shareToPlatform } from './shareText';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const copied = jest.mocked(Clipboard.setStringAsync);
beforeEach(() => jest.clearAllMocks());

test.each([
  ['twitter', /\/intent\/tweet\?text=%E6%97%A9%20%26&url=https%3A%2F%2Fa%3Fb%3D1$/],
  ['facebook', /\/sharer\/sharer\.php\?u=https%3A%2F%2Fa%3Fb%3D1$/],
  ['whatsapp', /\/\?text=%E6%97%A9%20%26%20https%3A%2F%2Fa%3Fb%3D1$/],
])('%s gets text and link on its own page', async (platform, address) => {
  expect(await shareToPlatform(platform, '早 &', 'https://a?b=1')).toBe('shared');
  expect(open).toHaveBeenCalledWith(expect.stringMatching(address));
});

test('where no page opens, the text is on the clipboard', async () => {
  expect(await shareToPlatform('wechat', '早')).toBe('copied');
  canOpen.mockResolvedValueOnce(false);
  expect(await shareToPlatform('weibo', '早')).toBe('copied');
  copied.mockRejectedValueOnce(new Error('refused'));
  expect(await shareToPlatform('wechat', '早')).toBe('failed');
  expect(await shareToPlatform('nowhere', '早')).toBe('failed');
  expect(open).not.toHaveBeenCalled();
});
