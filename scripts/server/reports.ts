import { type Paths, textOf } from './Backend.ts';

/** What comes from a page is printed in one line, and steers no terminal. */
export function print(kind: string, text: string): void {
  console.log(`${kind}: ${JSON.stringify(text).slice(1, -1)}`);
}

const paths: Paths = {
  /** The version that the game must have at least. */
  '/': (_, { version }) => version,
  '/events/': ({ body }) => {
    print('events', `${textOf(body.id)} on level ${Number(body.level)} - ${textOf(body.events)}`);
  },
  '/console/log/': ({ body }) => print('log', textOf(body.message)),
  /** No campaign has brought anybody here. */
  '/users/idfa/': () => ({}),
};

export const reports = { paths, tables: [] };
