import type { FormDataFile } from './formDataFile';

export type { FormDataFile };

export async function createFormDataFile(uri: string, name: string, type: string): Promise<FormDataFile> {
  const content = await (await fetch(uri)).blob();
  return Object.assign(new File([content], name, { type }), { uri });
}
