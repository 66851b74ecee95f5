/** What Android's views do with a tree that is laid out, and with commands to them. */
import { HEIGHT, INSETS, WIDTH } from '../device';
import { loadPicture } from '../drawing/images';
import { isDrawing, isField, isPage, isWindow, type Node } from '../tree';
import { closeWithoutField, commandField } from './keyboard';
import { fire, listeners, walk } from './renderer';
import { commandScroll, fitScroll, isScrollView } from './scrolling';
import { commandPage, loadPage } from './webView';

let changed = 0;
let loading = 0;

/** Begins to wait for rest. Gives whether something has come, gone or moved within `quiet` ms. */
export function watchChanges(quiet: number) {
  changed = Date.now();
  return () => loading > 0 || Date.now() - changed < quiet;
}

listeners.laidOut = (moved) => {
  if (moved.length) changed = Date.now();
  moved.forEach(tellPlace);
  const newWindows: Node[] = [];
  walk((node) => {
    if (isScrollView(node)) fitScroll(node);
    if (/Image/.test(node.name)) void showPicture(node);
    if (node.s.isKnown) return;
    node.s.isKnown = true;
    if (isPage(node)) loadPage(node);
    if (!isWindow(node)) return;
    newWindows.push(node);
    fire(node, 'topShow');
  });
  closeWithoutField(newWindows);
};

listeners.command = (node, name, values) => {
  if (isField(node)) setTimeout(() => commandField(node, name, values), 2);
  if (isScrollView(node)) commandScroll(node, name, values);
  if (isPage(node)) commandPage(node, name, values);
};

function tellPlace(node: Node) {
  const { x, y, width, height } = node.s;
  if (node.props.onLayout) fire(node, 'topLayout', { layout: { x, y, width, height } });
  // SafeAreaProvider.kt
  if (node.name !== 'RNCSafeAreaProvider') return;
  const frame = { x: 0, y: 0, width: WIDTH, height: HEIGHT };
  fire(node, 'topInsetsChange', { insets: INSETS, frame });
}

/** ReactImageView.kt, and ExpoImageViewWrapper.kt */
async function showPicture(node: Node) {
  const uri = [node.props.source ?? node.props.src].flat()[0]?.uri;
  if (uri === node.s.uri || isDrawing(node)) return;
  Object.assign(node.s, { uri, picture: undefined, image: undefined });
  if (!uri) return;
  loading++;
  try {
    const picture = await loadPicture(uri);
    if (node.s.uri !== uri) return;
    node.s.picture = picture;
    const source = { uri, url: uri, width: picture.width, height: picture.height };
    fire(node, 'topLoad', { cacheType: 'none', source });
  } catch (error) {
    fire(node, 'topError', { error: String(error) });
  } finally {
    loading--;
    changed = Date.now();
  }
}
