/** Finds views as Playwright's locators find elements, by what people see and hear. */
import { isAppBehind, wait } from './native/activity';
import { focus, type } from './native/keyboard';
import { shownInFront, touch } from './native/windows';
import { settle } from './phone';
import { isHidden, isPage, isWindow, plain, rawTextOf, shownChildren, type Node } from './tree';

type Name = string | RegExp;
interface Wanted {
  name?: Name;
  exact?: boolean;
}

const textOf = (node: Node) => plain(rawTextOf(node));
const nameOf = (node: Node) => plain(node.props.accessibilityLabel) || textOf(node);

function matches(text: string, wanted: Name = '', exact = false) {
  if (wanted instanceof RegExp) return wanted.test(text);
  return exact ? text === wanted : text.toLowerCase().includes(plain(wanted).toLowerCase());
}

const ROLES: Record<string, string> = { AndroidTextInput: 'textbox', RCTModalHostView: 'dialog' };
const roleOf = ({ name, props }: Node) => ROLES[name] ?? props.role ?? props.accessibilityRole;

/** What can be seen below some nodes, themselves included; the newest window comes first. */
export function shown(nodes: Node[]): Node[] {
  const windows: Node[] = [];
  const go = (node: Node): Node[] => {
    if (isHidden(node)) return [];
    const children = shownChildren(node);
    windows.unshift(...children.filter(isWindow));
    return [node, ...children.filter((child) => !isWindow(child)).flatMap(go)];
  };
  const inOrder = nodes.flatMap(go);
  return windows.length ? [...shown(windows), ...inOrder] : inOrder;
}

/** Nobody waits this long on a quiet machine; a busy one is no fault of the app. */
export const PATIENCE = 30_000;

export class Locator {
  constructor(
    private readonly find: () => Node[],
    /** What is looked for, in words. */
    private readonly wanted = 'the app',
  ) {}

  private within = (what: string, name: Name | undefined, test: (node: Node) => unknown) =>
    new Locator(
      () => [...new Set(shown(this.find()).filter(test))],
      `${what} ${name ?? ''} in ${this.wanted}`,
    );
  getByRole = (role: string, { name, exact }: Wanted = {}) =>
    this.within(role, name, (node) => roleOf(node) === role && matches(nameOf(node), name, exact));
  getByText = (text: Name, { exact }: Wanted = {}) =>
    this.within(
      'text',
      text,
      (node) => node.name === 'RCTText' && matches(textOf(node), text, exact),
    );
  getByLabel = (label: Name, { exact }: Wanted = {}) =>
    this.within(
      'label',
      label,
      (node) => node.props.accessibilityLabel && matches(nameOf(node), label, exact),
    );

  getPages = () => this.within('web page', '', isPage);

  filter = ({ hasText }: { visible?: boolean; hasText?: Name }) =>
    new Locator(
      () => this.find().filter((node) => node.s.width && matches(textOf(node), hasText)),
      this.wanted,
    );
  or = (other: Locator) =>
    new Locator(() => [...this.find(), ...other.find()], `${this.wanted} or ${other.wanted}`);
  nth = (place: number) =>
    new Locator(() => this.find().slice(place, place + 1 || undefined), this.wanted);
  first = () => this.nth(0);
  last = () => this.nth(-1);

  async waitFor({ state = 'visible' }: { state?: 'visible' | 'hidden' } = {}) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(50)) {
      const [node] = this.find();
      if (!!node === (state === 'visible')) return node!;
    }
    throw new Error(`${this.wanted}: it never ${state === 'visible' ? 'came' : 'went'}.`);
  }
  hover = () => this.waitFor();

  async click() {
    await this.waitFor();
    // Nobody sees something move and taps on it in less time.
    await settle(300);
    await touch(await this.waitInFront());
    await settle(200);
  }

  /** Only the newest window can be touched; an older one or the phone's question may be leaving. */
  private async waitInFront() {
    for (const end = Date.now() + 3000; Date.now() < end; await wait(50)) {
      const front = new Set(shownInFront().map(({ tag }) => tag));
      const node = this.find().find(({ tag }) => front.has(tag));
      if (node && !isAppBehind()) return node;
    }
    return this.waitFor();
  }

  async focus() {
    focus(await this.waitInFront());
    await settle(200);
  }

  async fill(text: string) {
    await type(await this.waitInFront(), text);
    await settle(150);
  }

  /** Whether it is there. */
  isVisible = async () => this.find().length > 0;
  textContent = async () => textOf(await this.waitFor());
}
