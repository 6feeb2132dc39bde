/*
 * Writes a file into a folder picked on the device and answers true once it is written.
 */
import { Directory } from 'expo-file-system'
import { saveFile as shareFile } from './saveFile'

export async function saveFile(name: string, content: Uint8Array<ArrayBuffer>, mimeType: string): Promise<boolean> {
  // A cancelled or failed choice counts as no folder.
  const folder = await Directory.pickDirectoryAsync().catch(() => undefined)
  if (!folder) return shareFile(name, content, mimeType)
  folder.createFile(name, mimeType).write(content)
  return true
}
