import { screen } from '@testing-library/react-native';

import { refusal, renderScreen, type Replies } from '../../../tests/renderScreen';

import { LifeArchivePermission } from './LifeArchivePermission';

test('what could not be loaded cannot be replaced, and one member’s choices never reach another', async () => {
  const saved = jest.fn();
  const replies: Replies = {
    'GET /life-archive/permissions': {
      managed: [
        { id: 'self', name: '安', isSelf: true },
        { id: 'f 1', name: '小满', isSelf: false, relation: '女儿' },
      ],
    },
    'GET /life-archive/permissions/self': refusal(500, '服务繁忙'),
    'GET /life-archive/permissions/f%201': { permissions: { bazi: 'full', later: 'basic' } },
    'PUT /life-archive/permissions/f%201': (body: unknown) => saved(body),
  };
  const { press } = await renderScreen(<LifeArchivePermission />, { replies });
  await screen.findByText('服务繁忙');
  expect(screen.queryByText('保存权限设置')).toBeNull();

  await press('小满');
  await screen.findByText('保存权限设置');
  await press('保存权限设置');
  await screen.findByText('权限设置已更新');
  const levels = { bazi: 'full', later: 'basic' };
  expect(saved).toHaveBeenCalledWith({ permissions: levels, before: levels });
});
