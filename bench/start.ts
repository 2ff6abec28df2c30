import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { groupBy } from '@core/helpers/groupBy';

/** Whose screens the first ones are, and what all screens share. */
const startAreas = ['signin', 'app'];

/** What the page loads before anything shows, and the areas whose screens ought to load when they are opened. */
export function readStart(appFolder: string) {
  const page = readFileSync(join(appFolder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address]) => join(appFolder, address));
  const modules = scripts.flatMap(
    (script): string[] => JSON.parse(readFileSync(`${script}.map`, 'utf8')).sources,
  );
  const areaOf = (module: string) => /components\/src\/screens\/(\w+)\//.exec(module)?.[1] ?? '';
  const areas = [...groupBy(modules, areaOf)].map(([area, ofArea]) => ({ area, modules: ofArea }));
  return {
    bytes: scripts.reduce((total, script) => total + statSync(script).size, 0),
    strayAreas: areas.filter(({ area }) => area && !startAreas.includes(area)),
  };
}
