export const TOUCH = 'touched';

/** Speaks for a framed page as phones let it speak. The service tells browsers to run it: it stands for itself. */
export const FRAME_SCRIPT = `
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
  addEventListener('pointerdown', () => parent.postMessage('${TOUCH}', '*'));
`;
