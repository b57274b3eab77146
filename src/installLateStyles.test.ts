import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { src, startFiles } from '../test/startFiles.ts';
import { styles } from './boot/base/styles.ts';
import { installLateStyles } from './installLateStyles.ts';
import { installStyles } from './installStyles.ts';

it('leaves no table for later that the start reads', () => {
  installStyles();
  const early = new Set(Object.keys(styles));
  installLateStyles();
  const late = Object.keys(styles).filter((name) => !early.has(name));
  const wrong = startFiles.flatMap((file) => {
    const text = readFileSync(join(src, file), 'utf8');
    return late
      .filter((name) => new RegExp(`styles\\.${name}\\b`).test(text))
      .map((name) => `${file}: ${name}`);
  });
  expect(wrong).toEqual([]);
});
