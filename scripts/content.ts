// `npm run content`: turns the sources under content/ into the bundles that the game loads.
import { isUpToDate } from './content/upToDate.ts';

if (isUpToDate()) console.log('Content: nothing has changed.');
else await import('./content/build.ts');
