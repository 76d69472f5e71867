import { clearNote } from '#data/tools/clearnote';
import { AssetType, resmanager } from '#startup/resmanager';

/** Keeps only Chinese characters and, in mode 1, digits and Latin letters. */
export function filterWords(text: string, mode: number): string {
  return text.replace(mode === 1 ? /[^0-9A-Za-z\u4e00-\u9fa5]/g : /[^\u4e00-\u9fa5]/g, '');
}

/** Tells whether a text is free of forbidden words, and its filtered form. Without the list every text is allowed. */
export function checkSensitiveWords(
  text: string,
  callback: (result: { isOk: boolean; checkString: string }) => void,
): void {
  const checkString = filterWords(text, 1);
  if (!checkString) {
    callback({ isOk: false, checkString });
    return;
  }
  const path = 'config/sensitivewords';
  resmanager.instance.loadResource(AssetType.TextAsset, path, (_error, asset) => {
    const words = clearNote(String(asset?.data ?? '')).split('|');
    if (asset) resmanager.instance.removeResource(AssetType.TextAsset, path);
    // Forbidden words are compared with their signs: "A+" doesn't forbid "Alan".
    const isOk = !words.some((word) => word.trim() && [checkString, text].some((one) => one.includes(word.trim())));
    callback({ isOk, checkString: isOk ? checkString : '' });
  });
}
