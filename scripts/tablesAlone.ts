import { readFile } from 'node:fs/promises';
import { type Plugin, parseAst } from 'vite';

const MARK = '?tables';
const INSTALLER = /^install\w*Styles$/;

interface Syntax {
  type: string;
  start: number;
  end: number;
  name?: string;
  [field: string]: unknown;
}

/** The names of variables that a piece of code says; names of fields are none. */
function listNames(part: unknown, names = new Set<string>()): Set<string> {
  if (Array.isArray(part)) for (const each of part) listNames(each, names);
  if (!part || typeof part !== 'object' || Array.isArray(part)) return names;
  const { type, name, computed, property, key, ...rest } = part as Syntax;
  if (type === 'Identifier') names.add(name!);
  if (computed) listNames([property, key], names);
  for (const value of Object.values(rest)) listNames(value, names);
  return names;
}

function listDeclared(statement: Syntax): string[] {
  const inner = (statement.declaration as Syntax | null) ?? statement;
  if (inner.type === 'ImportDeclaration')
    return (inner.specifiers as { local: Syntax }[]).map(({ local }) => local.name!);
  if (inner.type === 'VariableDeclaration')
    return [...listNames((inner.declarations as { id: Syntax }[]).map(({ id }) => id))];
  return inner.id ? [(inner.id as Syntax).name!] : [];
}

/** Plain texts, numbers and functions are the same wherever they stand; anything else may be changed. */
function isChangeable(statement: Syntax): boolean {
  const { type, kind, declarations } = (statement.declaration as Syntax | null) ?? statement;
  if (type !== 'VariableDeclaration') return type === 'ClassDeclaration';
  const values = (declarations as { init: Syntax | null }[]).map(({ init }) => init?.type);
  return (
    kind !== 'const' || !values.every((value) => /^(Literal|ArrowFunctionExpression)$/.test(value ?? ''))
  );
}

/** Of a module what its tables are made of; all of it where its other code has something that they have, too. */
function keepTables(code: string, file: string): string {
  const statements = parseAst(code).body as unknown as Syntax[];
  const wanted = new Set(statements.flatMap(listDeclared).filter((name) => INSTALLER.test(name)));
  const kept = new Set<Syntax>();
  for (let before = -1; before < kept.size; ) {
    before = kept.size;
    for (const statement of statements) {
      if (kept.has(statement) || !listDeclared(statement).some((name) => wanted.has(name))) continue;
      kept.add(statement);
      if (statement.type !== 'ImportDeclaration') listNames(statement, wanted);
    }
  }
  const others = listNames(statements.filter((statement) => !kept.has(statement)));
  const isShared = [...kept].some(
    (statement) =>
      isChangeable(statement) &&
      (statement.type === 'ExportNamedDeclaration' ||
        listDeclared(statement).some((name) => others.has(name))),
  );
  if (isShared) return `export * from ${JSON.stringify(file)};`;
  return statements
    .filter((statement) => kept.has(statement))
    .map(({ start, end }) => code.slice(start, end))
    .join('\n');
}

/**
 * A class and the table of its numbers stand in one file, and all tables are installed at the start. Whoever imports
 * nothing but such installers gets them without the class, which comes when somebody needs it.
 */
export function tablesAlone(): Plugin {
  return {
    name: 'tables-alone',
    apply: 'build',
    async load(id) {
      return id.endsWith(MARK) ? readFile(id.slice(0, -MARK.length), 'utf8') : undefined;
    },
    transform(code, id) {
      const [file, query] = id.split('?');
      if (!/\/src\/.*\.ts$/.test(file!) || !code.includes('Styles')) return undefined;
      const marked = code.replace(/^import \{([^}]+)\} from "(\..+?\.ts)"/gm, (text, names: string, path) =>
        names.split(',').every((name) => INSTALLER.test(name.trim()))
          ? `import {${names}} from "${path}${MARK}"`
          : text,
      );
      return { code: `?${query}` === MARK ? keepTables(marked, file!) : marked, map: null };
    },
  };
}
