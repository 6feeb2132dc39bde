import { Directory, File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'

/** Lets the parent choose where a file goes; true when it has been stored in a folder of theirs. */
export async function saveFile(name: string, content: Uint8Array<ArrayBuffer>, mimeType: string): Promise<boolean> {
  const shared = new Directory(Paths.cache, 'shared')
  // The last one, which another app may have been reading until now, is nobody's business any more.
  if (shared.exists) shared.delete()
  shared.create()
  const file = new File(shared, name)
  file.write(content)
  await shareAsync(file.uri, { mimeType, dialogTitle: name })
  return false
}
