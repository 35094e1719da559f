import { File } from 'expo-file-system';

/** The file part of an upload: append it to a form as it is. */
export type FormDataFile = Blob & { uri: string; name: string };

export async function createFormDataFile(uri: string, name: string, type: string): Promise<FormDataFile> {
  const file = new File(uri);
  // The runtime's `fetch` takes any record that can tell its bytes; `FormData` is typed for blobs alone.
  const part: Pick<FormDataFile, 'uri' | 'type' | 'name' | 'size' | 'bytes'> = {
    uri,
    type,
    name,
    size: file.size,
    bytes: () => file.bytes(),
  };
  return part as FormDataFile;
}
