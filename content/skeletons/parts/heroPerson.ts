import * as k from '../../drawings/kit.ts';
import type { Part } from '../rig.ts';
import { HEAD, type Look, personParts } from './person.ts';

/** Where a person's head sits on the body. */
const NECK = [0, -178] as const;

export interface HeroFace {
  /** The figure on the board. */
  limbs: k.Limbs;
  /** Of its head. */
  radius: number;
  /** Its head's name, when there are several. */
  head?: string;
  /** How far the mouth lies above the joint of the head, in the figure. */
  mouth: number;
}

type Art = k.Art | Record<string, k.Art>;

const isNamed = (art: Art | undefined): art is Record<string, k.Art> =>
  typeof art === 'object' && !Array.isArray(art);

/** The hero's own face and hat, on the body of a person who can speak. */
export function heroParts(
  look: Omit<Look, 'fringe' | 'hair'>,
  { limbs, radius, head = 'head', mouth }: HeroFace,
): Record<string, Part> {
  const scale = HEAD / radius;
  const grown = (art: Art | undefined): Part['art'] => {
    const each = (own: k.Art) => k.at(0, 0, own, { scale });
    if (!isNamed(art)) return art && each(art);
    return Object.fromEntries(Object.entries(art).map(([name, own]) => [name, each(own)]));
  };
  const [jointX, jointY] = limbs[head]!.at!;
  const place = ([x, y]: readonly [number, number]): readonly [number, number] => [
    NECK[0] + (x - jointX) * scale,
    NECK[1] + (y - jointY) * scale,
  ];
  const names = Object.keys(limbs);
  const onHead = (isBehind: boolean) =>
    Object.fromEntries(
      names
        .filter((name) => limbs[name]!.on === head && names.indexOf(name) < names.indexOf(head) === isBehind)
        .map((name): [string, Part] => [
          /eyes$/i.test(name) ? 'eyes' : name,
          { on: 'head', at: place(limbs[name]!.at!), art: grown(limbs[name]!.art) },
        ]),
    );
  const {
    fringe: _fringe,
    nose: _nose,
    brows: _brows,
    eyes: _eyes,
    mouth: lips,
    ...body
  } = personParts({
    ...look,
    hair: 'ink',
    fringe: '',
  });
  // The face smiles by itself.
  const still = k.flat(k.circle(0, 0, 0.6), 'coral', 'dark', 0.1);
  return {
    ...onHead(true),
    ...body,
    head: { ...body.head, art: grown(limbs[head]!.art) },
    mouth: {
      on: 'head',
      at: place([jointX, jointY - mouth]),
      art: { ...(lips!.art as Record<string, k.Art>), smile: still, pout: still },
    },
    brows: { on: 'head', at: NECK, art: { calm: still, worried: still } },
    ...onHead(false),
  };
}
