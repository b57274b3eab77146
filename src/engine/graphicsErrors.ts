import { mirvane } from '../mirvane.ts';
import { stage } from './stage.ts';
import { throwAsync } from './util/throwAsync.ts';

/**
 * Asks the graphics card whether something has gone wrong, which it does not say by itself. The first to know is
 * `mirvane.webglErrorHandler`; what that does not answer for is reported.
 */
export function checkGLErrorDebug(...parts: string[]): void {
  const code = stage.painter?.readError();
  if (!code) return;
  const message = `WebGL error: ${[`error: ${code}`, ...parts].join(' - ')}`;
  if (!mirvane.webglErrorHandler?.(message)) throwAsync(message);
}
