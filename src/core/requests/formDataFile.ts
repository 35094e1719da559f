import { File } from 'expo-file-system';

/** The file part of an upload: append it to a form as it is. */
export type FormDataFile = Blob & { uri: string; name: string };

export async function createFormDataFile(uri: string, name: string, type: string): Promise<FormDataFile> {
  // The runtime's `fetch` takes any record that can tell its bytes; `FormData` is typed for blobs alone.
  const part: Pick<FormDataFile, 'uri' | 'type' | 'name' | 'bytes'> = {
    uri,
    type,
    name,
    bytes: () => new File(uri).bytes(),
  };
  return part as FormDataFile;
}
