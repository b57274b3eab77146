import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Plugin, parseSync } from 'vite';

interface Node {
  type: string;
  start: number;
  end: number;
  [field: string]: unknown;
}

/** A method, and by which names its body calls others. */
interface Method {
  name: string;
  start: number;
  end: number;
  uses: Set<string>;
}

/** Players never come here. */
const FOR_DEVELOPERS = /^gallery\//;
/** Browsers call these by themselves. */
const CALLED_FROM_OUTSIDE = ['constructor', 'handleEvent', 'then', 'toJSON', 'toString', 'valueOf'];

const isNode = (value: unknown): value is Node =>
  typeof value === 'object' && value !== null && 'type' in value;
const nameOf = (key: unknown, computed: unknown) =>
  isNode(key) && key.type === 'Identifier' && !computed ? String(key.name) : undefined;

function isMethod({ type, value }: Node): boolean {
  return (
    type === 'MethodDefinition' ||
    (type === 'PropertyDefinition' && isNode(value) && /^Arrow/.test(value.type))
  );
}

/** Whatever could be the name of a member: after a dot, as a key, or as a text. */
function readName(node: Node): string | undefined {
  const { type, key, property, computed, value } = node;
  if (type === 'MemberExpression') return nameOf(property, computed);
  if (type === 'Literal' && typeof value === 'string') return value;
  return type === 'Property' || type.startsWith('TS') ? nameOf(key, computed) : undefined;
}

function walk(node: Node, uses: Set<string>, methods: Method[]): void {
  const name = readName(node);
  if (name) uses.add(name);
  for (const value of Object.values(node))
    for (const child of Array.isArray(value) ? value : [value]) {
      if (!isNode(child)) continue;
      const method = isMethod(child) ? nameOf(child.key, child.computed) : undefined;
      if (method && !CALLED_FROM_OUTSIDE.includes(method)) {
        const own = { name: method, start: child.start, end: child.end, uses: new Set<string>() };
        methods.push(own);
        walk(child, own.uses, methods);
      } else walk(child, uses, methods);
    }
}

const listFiles = (folder: string, ending: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => ending.test(file));

/** Methods by their files whose names nobody uses but others of their kind. */
export function findUnusedMethods(
  sources: ReadonlyMap<string, string>,
  used: Set<string>,
): Map<string, Method[]> {
  const found = new Map<string, Method[]>();
  for (const [file, source] of sources) {
    const methods: Method[] = [];
    walk(parseSync(file, source).program as unknown as Node, used, methods);
    found.set(file, methods);
  }
  let waiting = [...found.values()].flat();
  for (let before = Number.POSITIVE_INFINITY; waiting.length < before; ) {
    before = waiting.length;
    const called = waiting.filter(({ name }) => used.has(name));
    for (const { uses } of called) for (const name of uses) used.add(name);
    waiting = waiting.filter((method) => !called.includes(method));
  }
  const unused = new Set(waiting);
  return new Map([...found].map(([file, methods]) => [file, methods.filter((method) => unused.has(method))]));
}

/**
 * Bundlers leave out functions that nobody imports, but not the methods of classes. Games are free to call all of them:
 * the page of this one goes without those that it does not.
 */
export function unusedMethods(src: string, packages: string): Plugin {
  let sources = new Map<string, string>();
  let unused = new Map<string, Method[]>();
  return {
    name: 'unused-methods',
    enforce: 'pre',
    apply: 'build',
    buildStart() {
      const files = listFiles(src, /(?<!\.test|\.d)\.ts$/).filter((file) => !FOR_DEVELOPERS.test(file));
      sources = new Map(files.map((file) => [join(src, file), readFileSync(join(src, file), 'utf8')]));
      // It calls some by their names as texts.
      const renderer = join(packages, 'pixi.js/lib');
      const used = new Set(
        listFiles(renderer, /\.mjs$/).flatMap(
          (file) => readFileSync(join(renderer, file), 'utf8').match(/\w+/g) ?? [],
        ),
      );
      unused = findUnusedMethods(sources, used);
    },
    transform(code, id) {
      if (id.startsWith(src) && FOR_DEVELOPERS.test(id.slice(src.length)))
        this.error(`Players would bring along ${id}`);
      const methods = unused.get(id);
      // What somebody has changed before is left as it is: their places are others there.
      if (!methods?.length || code !== sources.get(id)) return undefined;
      let rest = code;
      for (const { start, end } of methods)
        rest = rest.slice(0, start) + rest.slice(start, end).replace(/[^\n]/g, ' ') + rest.slice(end);
      return { code: rest, map: null };
    },
  };
}
