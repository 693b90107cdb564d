/** The native half of the renderer: keeps the tree of views that a phone would draw. */
module.exports = (global, host, phone) => {
  const { record } = host;
  let handler;
  const roots = new Map();
  const node = (tag, viewName, props, children, handle) => ({ tag, viewName, props, children, handle });
  global.nativeFabricUIManager = {
    createNode: (tag, viewName, rootTag, props, handle) => node(tag, viewName, { ...props }, [], handle),
    cloneNode: (n) => node(n.tag, n.viewName, n.props, n.children, n.handle),
    cloneNodeWithNewChildren: (n, children) => node(n.tag, n.viewName, n.props, children ?? [], n.handle),
    cloneNodeWithNewProps: (n, props) =>
      node(n.tag, n.viewName, { ...n.props, ...props }, n.children, n.handle),
    cloneNodeWithNewChildrenAndProps: (n, a, b) => {
      const [children, props] = b === undefined ? [[], a] : [a, b];
      return node(n.tag, n.viewName, { ...n.props, ...props }, children, n.handle);
    },
    createChildSet: () => [],
    appendChild: (parent, child) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (rootTag, set) => {
      roots.set(rootTag, set);
      host.committed(rootTag);
    },
    registerEventHandler: (given) => {
      handler = given;
    },
    measure: (n, ok) => ok(0, 0, 390, 72, 0, 0),
    measureInWindow: (n, ok) => ok(0, 0, 390, 72),
    measureLayout: (n, r, fail, ok) => ok(0, 0, 390, 72),
    getBoundingClientRect: () => [0, 0, 390, 72],
    configureNextLayoutAnimation() {},
    sendAccessibilityEvent() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    setNativeProps() {},
    dispatchCommand: (n, name) => record('command', `${n?.viewName}.${name}`),
    findNodeAtPoint() {},
    compareDocumentPosition: () => 0,
    setIsJSResponder() {},
    getRelativeLayoutMetrics: () => [0, 0, 390, 72],
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 16,
  };
  phone.roots = roots;
  /** React Native follows the parents of a view to find the handlers of an event. */
  phone.parentOf = ({ tag }) => {
    const views = [...roots.values()].flat();
    for (const view of views) {
      if (view.children.some((child) => child.tag === tag)) return view.handle;
      views.push(...view.children);
    }
    return null;
  };
  phone.emit = (view, type, payload) => handler(view.handle, type, { target: view.tag, ...payload });
};
