/**
 * Hands the content to the browser as a download under the given name, and answers false because
 * the page never learns where it went.
 */
export async function saveFile(name: string, content: Uint8Array<ArrayBuffer>, mimeType: string): Promise<boolean> {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([content], { type: mimeType }))
  link.download = name
  link.click()
  URL.revokeObjectURL(link.href)
  return false
}
