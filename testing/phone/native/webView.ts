/** Web pages in the app (RNCWebViewManagerImpl.kt): maps, all of them, which nobody draws here. */
import type { Node } from '../tree';
import { fire } from './renderer';

const send = (view: Node, message: object) =>
  fire(view, 'topMessage', {
    data: JSON.stringify(message),
    url: '',
    title: '',
    lockIdentifier: 0,
  });

/** The page says that it is there. */
export const loadPage = (view: Node) => setTimeout(() => send(view, { type: 'ready' }), 20);

/** What the app tells a page later. */
export function commandPage({ s }: Node, name: string, [script]: unknown[]) {
  if (name === 'injectJavaScript') s.script = String(script);
}

/** A finger on the first marker that can be pressed. */
export function pressMarker(view: Node) {
  const page = `${view.props.newSource?.html} ${view.s.script}`;
  const [, businessId] = /"id":(\d+)/.exec(page) ?? [];
  if (!businessId) throw new Error('The map has no marker to press.');
  send(view, { type: 'MARKER_CLICK', businessId: Number(businessId), businessName: '' });
}
