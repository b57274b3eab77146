/**
 * Turns the text of an XML property list into plain values in one walk through its tags. `next`
 * hands out a tag with the text behind it, and `read` builds a value from it, calling itself for
 * nested ones. They share one position, so each `read` must use up its element's closing tag.
 */
export type PlistValue = string | number | boolean | PlistValue[] | { [key: string]: PlistValue };

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };
/**
 * One pass only: `&amp;lt;` becomes `&lt;`, and unknown names stay as written.
 */
const unescapeText = (text: string) => text.replace(/&(\w+);/g, (whole, name) => entities[name] ?? whole);

/** Reads an XML property list. */
export function parsePlist(text: string): PlistValue {
  const tags = text.slice(Math.max(0, text.indexOf('<plist'))).matchAll(/<(\/?)(\w+)[^>]*?(\/?)>([^<]*)/g);
  const next = () => {
    const tag = tags.next().value;
    if (!tag) throw new Error('The property list ends too early');
    return { name: tag[2]!, isEnd: tag[1] === '/', isEmpty: tag[3] === '/', content: tag[4]! };
  };
  type Tag = ReturnType<typeof next>;
  const leaf = ({ isEmpty, content }: Tag) => {
    if (isEmpty) return '';
    next();
    return unescapeText(content);
  };
  const read = (tag: Tag): PlistValue => {
    switch (tag.name) {
      case 'dict': {
        const dict: Record<string, PlistValue> = {};
        if (tag.isEmpty) return dict;
        // The left side is evaluated first, so the key is used up before `next` fetches the
        // value's tag; of equal keys the last wins.
        for (let key = next(); !key.isEnd; key = next()) dict[leaf(key)] = read(next());
        return dict;
      }
      case 'array': {
        const list: PlistValue[] = [];
        if (tag.isEmpty) return list;
        for (let item = next(); !item.isEnd; item = next()) list.push(read(item));
        return list;
      }
      case 'true':
      case 'false':
        if (!tag.isEmpty) next();
        return tag.name === 'true';
      case 'integer':
      case 'real':
        return Number(leaf(tag));
      case 'string':
        return leaf(tag);
      default:
        throw new Error(`Unexpected <${tag.name}> in a property list`);
    }
  };
  if (next().name !== 'plist') throw new Error('No property list');
  return read(next());
}
