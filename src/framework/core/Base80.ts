const STR = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=!#$%&()*-<>?@^|';
const BASE = STR.length;
const DECODE_NUMBERS = new Map([...STR].map((digit, value) => [digit, value]));

/** Whole numbers as short texts; boards are saved with them. */
export const Base80 = {
  /** Filled up with zero digits to the least length; never cut. */
  compactNumber(number: number, minLength = 1): string {
    let text = '';
    for (let rest = number; rest > 0; rest = Math.floor(rest / BASE)) text = STR[rest % BASE] + text;
    return text.padStart(minLength, STR[0]);
  },

  /** Not a number when any character is no digit. */
  expandNumber(text: string): number {
    let number = 0;
    for (const digit of text) number = number * BASE + (DECODE_NUMBERS.get(digit) ?? Number.NaN);
    return number;
  },
};
