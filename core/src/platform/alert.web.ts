/*
 * Builds a modal `dialog` element for each call, directly in the page's body and outside React.
 * Every button closes the dialog and then runs its own handler; the close event takes the element
 * out of the page.
 */
import type { AlertButton } from 'react-native';
import { Colors } from '@core/constants/Colors';

const dialogStyle: Partial<CSSStyleDeclaration> = {
  width: '270px',
  padding: '24px',
  border: 'none',
  borderRadius: '6px',
  color: Colors.text,
  textAlign: 'center',
  font: '18px calibre-regular, sans-serif',
};

const buttonStyle: Partial<CSSStyleDeclaration> = {
  display: 'block',
  width: '100%',
  minHeight: '48px',
  border: 'none',
  background: 'none',
  color: Colors.text,
  font: '18px calibre-medium, sans-serif',
  cursor: 'pointer',
};

function append<Tag extends 'dialog' | 'h1' | 'p' | 'button'>(
  parent: HTMLElement,
  tag: Tag,
  text: string,
  style: Partial<CSSStyleDeclaration> = {},
) {
  const element = document.createElement(tag);
  // Set as text, so markup in a title or message shows as typed.
  element.textContent = text;
  Object.assign(element.style, style);
  return parent.appendChild(element);
}

/** The toolkit's own alert shows nothing in a browser. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  const dialog = append(document.body, 'dialog', '', dialogStyle);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  append(dialog, 'h1', title, { fontSize: '20px', margin: '0 0 16px' });
  if (message) append(dialog, 'p', message, { margin: '0 0 16px' });
  // An empty list counts like a missing one: both give a single "OK" that only closes.
  for (const { text = 'OK', onPress } of buttons?.length ? buttons : [{ onPress: undefined }]) {
    append(dialog, 'button', text, buttonStyle).onclick = () => {
      // Closes first, so an alert that `onPress` opens doesn't lie over this one.
      dialog.close();
      onPress?.();
    };
  }
  // Only its buttons end it, as on a phone.
  dialog.onkeydown = (event) => event.key === 'Escape' && event.preventDefault();
  dialog.onclose = () => dialog.remove();
  // Needs the element to be in the document already, or it throws.
  dialog.showModal();
}
