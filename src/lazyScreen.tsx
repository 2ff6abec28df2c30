import { type ComponentType, useEffect, useState } from 'react';
import { LoadingIndicator } from '@components/kit/statusViews';

/**
 * A screen whose code loads when it is first shown, or ahead of that by `preload`. One that is there already is drawn
 * at once; React's own `lazy` would hold it back for a third of a second.
 */
export function lazyScreen(load: () => Promise<ComponentType>) {
  let Loaded: ComponentType | undefined;
  const fetchCode = async () => {
    Loaded = await load();
  };

  function LazyScreen() {
    const [state, setState] = useState<{ failure?: unknown }>({});
    useEffect(() => {
      if (Loaded) return;
      fetchCode().then(
        () => setState({}),
        (failure: unknown) => setState({ failure }),
      );
    }, []);
    if (state.failure) throw state.failure;
    return Loaded ? <Loaded /> : <LoadingIndicator />;
  }

  // A failure shows when the screen is opened, which tries again.
  return Object.assign(LazyScreen, { preload: () => void fetchCode().catch(() => undefined) });
}
