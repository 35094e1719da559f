import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { NumField } from './NumField';

test.each([
  ['160', [[160]]],
  ['37,8', [[37.8]]],
  ['', [[null]]],
  ['abc', []],
])('what is typed as "%s" counts at the end, also for somebody who goes back', async (text, commits) => {
  const onCommit = jest.fn(async () => {});
  const field = <NumField label="高于" value={150} placeholder="—" onCommit={onCommit} />;
  const { rerender } = await renderScreen(field);
  await fireEvent.changeText(screen.getByLabelText('高于'), '1');
  await fireEvent.changeText(screen.getByLabelText('高于'), text);
  expect(onCommit).not.toHaveBeenCalled();
  await rerender(null);
  expect(onCommit.mock.calls).toEqual(commits);
});
