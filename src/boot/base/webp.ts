/*
 * Finds out whether the browser decodes WebP by loading four tiny inline pictures, and keeps the
 * result in the shared configuration's webpSupport. A result that is already there goes to the
 * callback at once, without loading anything.
 */
import { waitNoMore } from '../../engine/util/callbacks.ts';
import { mirvane } from '../../mirvane.ts';

/** Pictures of one pixel, each of which needs one feature of the format. */
const samples = {
  lossy: 'UklGRjgAAABXRUJQVlA4ICwAAACwAQCdASoBAAEAAsBMJaACdLoAAAAAAOyPwrFP8W0joUyH/xDnEFtR1iAAAA==',
  lossless: 'UklGRh4AAABXRUJQVlA4TBEAAAAvAAAAAAdQsiJXpv+BiOh/AAA=',
  alpha:
    'UklGRlQAAABXRUJQVlA4WAoAAAAQAAAAAAAAAAAAQUxQSAIAAAAAeFZQOCAsAAAAsAEAnQEqAQABAALATCWgAnS6AAAAAADsj8KxT/FtI6FMh/8Q5xBbUdYgAAA=',
  animation:
    'UklGRogAAABXRUJQVlA4WAoAAAASAAAAAAAAAAAAQU5JTQYAAAD/////AABBTk1GKgAAAAAAAAAAAAAAAAAAAGQAAAJWUDhMEQAAAC8AAAAQB1CyIlemeIGI6H8AAEFOTUYqAAAAAAAAAAAAAAAAAAAAZAAAAFZQOEwRAAAALwAAAAAHUOQqVKb/gYjofwAA',
};

/** Whether the device shows WebP pictures. Answers once, within five seconds. */
export function checkWebpSupport(callback: (isSupported: boolean) => void): void {
  const { config } = mirvane;
  if (config.webpSupport !== undefined) {
    callback(config.webpSupport);
    return;
  }
  // Goes down for each picture that loads with a real size. One failed picture keeps it above 0
  // for good, so the result is false even if the other three load.
  let missing = Object.keys(samples).length;
  const answer = waitNoMore(5000, () => {
    config.webpSupport = missing === 0;
    callback(config.webpSupport);
  });
  for (const [feature, data] of Object.entries(samples)) {
    const image = new Image();
    const fail = () => {
      console.log(`webp ${feature} not supported`);
      answer();
    };
    image.onerror = fail;
    image.onload = () => {
      if (image.width === 0 || image.height === 0) fail();
      else if (--missing === 0) answer();
    };
    // Set last, so that both handlers are in place before loading starts.
    image.src = `data:image/webp;base64,${data}`;
  }
}
