/** As each language calls itself. */
export const languageNames: Readonly<Record<string, string>> = {
  ...{ en: 'English', fr: 'Français', ru: 'Русский', de: 'Deutsch', es: 'Español', pt: 'Português' },
  ...{ it: 'Italiano', nl: 'Nederlands', ar: 'العربية', ja: '日本語', ko: '한국어', tr: 'Türkçe' },
  ...{ zh: '中文', pl: 'Polski', lv: 'Latviešu' },
};
