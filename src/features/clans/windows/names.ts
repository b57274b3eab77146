/** Signs and pictures, which not every device can write. */
const UNWRITABLE = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

export const removeUnwritable = (text: string): string => text.replace(UNWRITABLE, '');

export const isWritable = (text: string): boolean => removeUnwritable(text) === text;
