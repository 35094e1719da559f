import type { UiDictionary } from '../uiDictionary';

export const ARCHIVE_EN: UiDictionary = {
  // Sections that could not be loaded
  '加载失败，请检查网络': 'Loading failed. Please check your network.',
  '登录状态已失效，请重新登录后再试': 'Your sign-in has expired. Please sign in again.',
  '档案服务响应超时，正在自动重试': 'The archive takes long to answer. Trying again …',
  '档案服务暂时不可用，正在自动重试': 'The archive is not available right now. Trying again …',
  '网络连接不稳定，正在自动重试': 'The connection is unstable. Trying again …',
  '档案数据加载失败，请稍后重试': 'The archive could not be loaded. Please try again later.',
};
