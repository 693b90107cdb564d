/** On phones the faces are part of the app's package (see app.config.ts). */
export function loadFonts() {}
