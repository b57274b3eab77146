/*
 * Gives the loading caption in the language of the settings, or in English where that has no
 * entry: "lv" gives "Notiek ielāde...".
 */
import { mirvane } from '../mirvane.ts';

/** Shown before any language has been loaded. */
const TEXTS: Record<string, string> = {
  en: 'Loading',
  ru: 'Загрузка',
  ja: '読み込み中',
  zh: '载入中',
  es: 'cargando',
  de: 'Wird geladen',
  pt: 'Carregando',
  it: 'Caricamento in corso',
  ar: 'جار التحميل',
  ko: '로드 중',
  tr: 'Yükleniyor',
  nl: 'bezig met laden',
  fr: 'chargement',
  pl: 'Ładowanie',
  lv: 'Notiek ielāde',
};

export function getLoadingText(): string {
  return `${TEXTS[mirvane.settings.language] ?? TEXTS.en}...`;
}
