/*
 * Maps a two-letter language code to the four notice strings in that language. `pageTexts` looks
 * for a function of this name on `globalThis`, hands it the first two letters of the player's or
 * browser's language, and falls back to its own English when it gets `undefined`. From the entry
 * found, `offerReload` takes one of `failed`, `tooOld` and `noPictures` as the message and
 * `reload` as the button's label. Only a type is imported, so the table pulls in no code at run
 * time. A field added to `NoticeTexts` must be filled in for each language here, or the entries no
 * longer match their type.
 */
import type { NoticeTexts } from './pageNotice.ts';

/** What the page says while the game has no texts of its own. */
const TEXTS: Record<string, NoticeTexts | undefined> = {
  fr: {
    failed: 'Une erreur est survenue',
    tooOld: 'Ce navigateur est trop ancien pour le jeu. Veuillez le mettre à jour.',
    noPictures: 'Cet appareil ne peut pas afficher les images du jeu.',
    reload: 'Recharger',
  },
  ru: {
    failed: 'Произошла ошибка',
    tooOld: 'Этот браузер слишком старый для игры. Пожалуйста, обновите его.',
    noPictures: 'Это устройство не может показать картинки игры.',
    reload: 'Перезагрузить',
  },
  de: {
    failed: 'Ein Fehler ist aufgetreten',
    tooOld: 'Dieser Browser ist zu alt für das Spiel. Bitte aktualisiere ihn.',
    noPictures: 'Dieses Gerät kann die Bilder des Spiels nicht anzeigen.',
    reload: 'Neu laden',
  },
  es: {
    failed: 'Se ha producido un error',
    tooOld: 'Este navegador es demasiado antiguo para el juego. Actualízalo, por favor.',
    noPictures: 'Este dispositivo no puede mostrar las imágenes del juego.',
    reload: 'Recargar',
  },
  pt: {
    failed: 'Ocorreu um erro',
    tooOld: 'Este navegador é antigo demais para o jogo. Atualize-o, por favor.',
    noPictures: 'Este aparelho não consegue mostrar as imagens do jogo.',
    reload: 'Recarregar',
  },
  it: {
    failed: 'Si è verificato un errore',
    tooOld: 'Questo browser è troppo vecchio per il gioco. Aggiornalo, per favore.',
    noPictures: 'Questo dispositivo non può mostrare le immagini del gioco.',
    reload: 'Ricarica',
  },
  nl: {
    failed: 'Er is een fout opgetreden',
    tooOld: 'Deze browser is te oud voor het spel. Werk hem bij.',
    noPictures: 'Dit apparaat kan de plaatjes van het spel niet tonen.',
    reload: 'Opnieuw laden',
  },
  ar: {
    failed: 'حدث خطأ',
    tooOld: 'هذا المتصفح قديم جدًا لتشغيل اللعبة. يرجى تحديثه.',
    noPictures: 'لا يمكن لهذا الجهاز عرض صور اللعبة.',
    reload: 'إعادة التحميل',
  },
  ja: {
    failed: 'エラーが発生しました',
    tooOld: 'このブラウザーは古いため、ゲームを遊べません。更新してください。',
    noPictures: 'この端末ではゲームの画像を表示できません。',
    reload: '再読み込み',
  },
  ko: {
    failed: '오류가 발생했습니다',
    tooOld: '브라우저가 너무 오래되어 게임을 실행할 수 없습니다. 업데이트해 주세요.',
    noPictures: '이 기기에서는 게임 이미지를 표시할 수 없습니다.',
    reload: '다시 불러오기',
  },
  tr: {
    failed: 'Bir hata oluştu',
    tooOld: 'Bu tarayıcı oyun için çok eski. Lütfen güncelleyin.',
    noPictures: 'Bu cihaz oyunun resimlerini gösteremiyor.',
    reload: 'Yeniden yükle',
  },
  zh: {
    failed: '发生错误',
    tooOld: '此浏览器版本过旧，无法运行游戏。请更新浏览器。',
    noPictures: '此设备无法显示游戏图片。',
    reload: '重新加载',
  },
  pl: {
    failed: 'Wystąpił błąd',
    tooOld: 'Ta przeglądarka jest za stara dla gry. Zaktualizuj ją.',
    noPictures: 'To urządzenie nie może wyświetlić obrazów gry.',
    reload: 'Załaduj ponownie',
  },
  lv: {
    failed: 'Radās kļūda',
    tooOld: 'Šī pārlūkprogramma spēlei ir pārāk veca. Lūdzu, atjauniniet to.',
    noPictures: 'Šī ierīce nevar parādīt spēles attēlus.',
    reload: 'Ielādēt vēlreiz',
  },
};

/** Nothing for English, which everybody knows. */
export function noticeTexts(language: string): NoticeTexts | undefined {
  // The match is exact, so the caller has to shorten the code first: "pt-BR" cut to "pt" finds
  // Portuguese, while the full "pt-BR" would find nothing. "en" has no entry and gives
  // `undefined`, as does any other unlisted code, and `pageTexts` then uses English.
  return TEXTS[language];
}
