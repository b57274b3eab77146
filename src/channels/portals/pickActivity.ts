import { host } from '../../engine/host.ts';
import { ACTIVITIES_CONFIG, type Activity } from '../../features/social/Social.ts';
import { Messages } from '../../framework/core/Messages.ts';

/** Only some of what the player does is told to his friends, in words that change. */
export function pickActivity(
  kind: Activity,
  parameters: Record<string, string | number>,
): { title: string; body: string } | undefined {
  const { probability, messages } = ACTIVITIES_CONFIG[kind];
  if (probability <= host.random()) return undefined;
  const [title, body] = messages[Math.floor(host.random() * messages.length)]!;
  return { title: Messages.get(title), body: Messages.get(body, parameters) };
}
