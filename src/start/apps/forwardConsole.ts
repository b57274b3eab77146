import { pageConsole, webkitMessage } from '../../boot/native/webkitMessage.ts';

const METHODS = ['log', 'warn', 'debug', 'info', 'error'] as const;

/** An element or another node of a page, whatever page it comes from. */
export function isNodeOrElement(value: unknown): boolean {
  if (typeof Node === 'function') return value instanceof Node;
  const { nodeType, nodeName } = Object(value) as Partial<Node>;
  return typeof nodeType === 'number' && typeof nodeName === 'string';
}

/** Errors have nothing that JSON would show. */
const readable = (value: unknown) => (value instanceof Error ? (value.stack ?? String(value)) : value);

/** From now on the console is that of the app. What goes wrong on the way there stays in the page. */
export function forwardConsole(): void {
  const log = console.log.bind(console);
  pageConsole.log = log;
  for (const method of METHODS)
    console[method] = (...values: unknown[]) => {
      if (values.some(isNodeOrElement)) return;
      const [message, ...params] = values.map(readable);
      webkitMessage('console', { method, message, params });
    };
}
