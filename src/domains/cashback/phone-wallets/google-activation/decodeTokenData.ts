/** Decodes the data of Google Wallet's token: Base64 of JSON in UTF-8. Null if that fails. */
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
