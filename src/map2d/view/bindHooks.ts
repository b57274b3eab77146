import type { Node } from '../../engine/Node.ts';

/** What a view does when its model calls; the other hooks of the model stay as they are. */
export type Answers<M, V> = {
  [K in keyof M]?: M[K] extends (...parameters: infer P) => infer R
    ? (view: V, ...parameters: P) => R
    : never;
};

type Call = (this: unknown, ...parameters: unknown[]) => unknown;

/**
 * Lets views take over the hooks of their models. All models share one set of functions: a board has too many of them
 * for a set each. The latest view answers; when it has gone, the model does what it does without one.
 */
export function bindHooks<M extends object, V extends Node>(
  answers: Answers<M, V>,
): (model: M, view: V) => void {
  const views = new WeakMap<M, V>();
  const hooks = Object.fromEntries(
    Object.entries(answers as Record<string, Call>).map(([name, answer]) => [
      name,
      function (this: M, ...parameters: unknown[]) {
        const view = views.get(this);
        if (view && !view.stopListeners) return answer.call(undefined, view, ...parameters);
        return (Object.getPrototypeOf(this) as Record<string, Call>)[name]?.apply(this, parameters);
      },
    ]),
  );
  return (model, view) => {
    views.set(model, view);
    Object.assign(model, hooks);
  };
}
