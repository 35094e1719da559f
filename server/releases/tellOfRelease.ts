import editions from '../../editions.json';
import { tellIfWanted } from '../core/notices';
import type { OwnRecords } from '../core/records';

/** Tells once of each new version of the phone app. Whoever has just come has the newest one. */
export function tellOfRelease(own: OwnRecords) {
  const { versionName } = editions.standard;
  const told = own.one<{ versionName: string }>('release-told');
  const last = told.read()?.versionName;
  if (last === versionName) return;
  told.write({ versionName });
  if (!last) return;
  const summary = '新版本已经发布，可以在「关于澄岚」里更新。';
  // The app compares the number in the title with its own.
  tellIfWanted(own, 'system/version', {
    title: `版本更新 v${versionName}`,
    summary,
    content: summary,
    sender: '澄岚',
  });
}
