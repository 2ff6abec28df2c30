let listener: () => void = () => undefined;

/** Start-up tells here what follows when any modal has finished hiding. */
export function onModalHidden(next: () => void) {
  listener = next;
}

export const reportHiddenModal = () => listener();
