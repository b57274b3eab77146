import { type Plugin, parseAst } from 'vite';

interface Syntax {
  type: string;
  start: number;
  end: number;
  [field: string]: unknown;
}

const isRenderer = (id: string) => id.includes('node_modules/pixi.js/');

function walk(part: unknown, visit: (syntax: Syntax) => void): void {
  if (!part || typeof part !== 'object') return;
  if ('type' in part) visit(part as Syntax);
  for (const value of Object.values(part)) walk(value, visit);
}

/** Of classes, by their names. */
function listMethods(code: string): { name: string; start: number; end: number }[] {
  const methods: { name: string; start: number; end: number }[] = [];
  walk(parseAst(code), ({ type, kind, computed, key, start, end }) => {
    const { name } = (key ?? {}) as { name?: string };
    if (type === 'MethodDefinition' && kind !== 'constructor' && !computed && name)
      methods.push({ name, start, end });
  });
  return methods;
}

/** How often each word stands in a text. */
function countWords(text: string, counts = new Map<string, number>()): Map<string, number> {
  for (const word of text.replace(/\/\*[\s\S]*?\*\//g, '').match(/[\w$]+/g) ?? [])
    counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
}

/**
 * Leaves out the renderer's methods that nobody calls. Their names stand nowhere but before themselves, or in others of
 * the kind.
 */
export function unusedMethods(): Plugin {
  return {
    name: 'unused-methods',
    apply: 'build',
    renderChunk(code, { moduleIds }, _options, { chunks }) {
      if (!moduleIds.some(isRenderer)) return undefined;
      const modules = new Map(
        Object.values(chunks)
          .flatMap((chunk) => Object.entries(chunk.modules))
          .map(([id, module]) => [id, module.code ?? '']),
      );
      const own = new Set<string>();
      const others = new Set<string>();
      const counts = new Map<string, number>();
      for (const [id, text] of modules) {
        countWords(text, counts);
        for (const { name } of listMethods(text)) (isRenderer(id) ? own : others).add(name);
      }
      const methods = listMethods(code).filter(({ name }) => own.has(name) && !others.has(name));
      const unused = new Set<(typeof methods)[number]>();
      for (let before = -1; before < unused.size; ) {
        before = unused.size;
        for (const method of methods) {
          if (unused.has(method)) continue;
          const same = methods.filter(({ name }) => name === method.name).length;
          if (counts.get(method.name)! > same) continue;
          unused.add(method);
          for (const [word, count] of countWords(code.slice(method.start, method.end)))
            if (word !== method.name) counts.set(word, (counts.get(word) ?? 0) - count);
        }
      }
      let left = code;
      for (const { start, end } of [...unused].sort((a, b) => b.start - a.start))
        left = left.slice(0, start) + left.slice(end);
      return { code: left, map: null };
    },
  };
}
