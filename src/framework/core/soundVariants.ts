import { isLink, parseLink } from '../../boot/resources/links.ts';
import { hasSound } from '../../boot/resources/resolve.ts';

/** The other ways in which a sound is heard have ids of their own: "merge_effect_0", "merge_effect_0~1" and so on. */
export const variantOf = (id: string, variant: number) => (variant === 0 ? id : `${id}~${variant}`);

/** How many ways a sound has. */
export function countVariants(link: string): number {
  if (!isLink(link)) return 1;
  const { bundle, id } = parseLink(link);
  let count = 1;
  while (hasSound(bundle, variantOf(id, count))) count++;
  return count;
}
