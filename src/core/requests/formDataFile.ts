import { File } from 'expo-file-system';

/** The file part of an upload: append it to a form as it is. */
export type FormDataFile = Blob & { uri: string; name: string };

export async function createFormDataFile(uri: string, name: string, type: string): Promise<FormDataFile> {
  // The phone's `FormData` takes a file by its address, but is typed for blobs alone.
  const part: Pick<FormDataFile, 'uri' | 'type' | 'name' | 'size'> = {
    uri,
    type,
    name,
    size: new File(uri).size,
  };
  return part as FormDataFile;
}
