/** What Google Wallet says of its token: JSON, in UTF-8, in Base64. Nothing if it can't be read. */
export function decodeTokenData(text = ''): { tokenUniqueReference?: string } | null {
  try {
    const bytes = atob(text).replaceAll(
      /[^]/g,
      (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`,
    );
    return JSON.parse(decodeURIComponent(bytes));
  } catch {
    return null;
  }
}
