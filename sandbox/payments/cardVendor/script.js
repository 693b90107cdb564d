// The card vendor's script. It adds the fields for card number and CVV to a page, each in a frame of the vendor's.
// The page can style the fields and gets their events, but can't read what is typed.
(() => {
  const vendor = new URL('.', document.currentScript.src).href;
  const listeners = {};
  const ports = {};
  let key;

  const emit = (event, ...details) => listeners[event]?.forEach((listener) => listener(...details));
  const send = (field, command, value) => ports[field]?.postMessage({ command, value });

  function addField(field, container, neighbour) {
    const { port1, port2 } = new MessageChannel();
    const frame = document.createElement('iframe');
    frame.title = field === 'number' ? 'Card number' : 'CVV';
    frame.src = `${vendor}field?name=${field}`;
    const started = new Promise((resolve) => {
      port1.onmessage = ({ data: { event, details } }) =>
        event === 'started' ? resolve() : emit(event, ...details);
    });
    frame.addEventListener('load', () => {
      // `contentWindow` is null if the page has removed the frame meanwhile.
      frame.contentWindow?.postMessage({ key }, '*', [port2, neighbour]);
    });
    container.replaceChildren(frame);
    ports[field] = port1;
    return started;
  }

  /** Runs the bank's approval of a transaction (3-D Secure), and reports each step to the page. */
  class Lifecycle {
    constructor({ transactionToken, challengeIframeLocation }) {
      this.token = transactionToken;
      this.container = challengeIframeLocation;
    }

    tell(action, details) {
      emit('3ds:status', { action, token: this.token, ...details });
    }

    async start() {
      try {
        const { state } = await (await fetch(`${vendor}transactions/${this.token}`)).json();
        if (state === 'new') this.askForCompletion();
        else this.challenge();
      } catch {
        this.tell('error', { message: 'The transaction is not known' });
      }
    }

    /** Asks the page to complete the fingerprint step, in which the bank identifies the browser. */
    askForCompletion() {
      const limit = setTimeout(() => this.tell('finalization-timeout'), 15_000);
      const finalize = ({ state }) => {
        clearTimeout(limit);
        if (state === 'pending') this.challenge();
        else this.tell(state);
      };
      this.tell('trigger-completion', { finalize });
    }

    challenge() {
      const frame = document.createElement('iframe');
      frame.title = 'Your bank';
      frame.src = `${vendor}challenge/${this.token}`;
      window.addEventListener('message', ({ source, data }) => {
        if (source !== frame.contentWindow || !data?.challenge) return;
        this.tell(data.challenge);
        if (data.challenge === 'fallback') location.href = `${vendor}bank/${this.token}`;
      });
      document.getElementById(this.container).replaceChildren(frame);
      this.tell('challenge');
    }
  }

  window.Spreedly = {
    ThreeDS: {
      serialize: (windowSize, accept) =>
        btoa(JSON.stringify({ windowSize, accept, language: navigator.language, width: screen.width })),
      Lifecycle,
    },
    on: (event, listener) => void (listeners[event] ??= []).push(listener),
    init(environmentKey, { numberEl, cvvEl }) {
      key = environmentKey;
      // The two fields have a channel of their own, which the page can't read.
      const { port1, port2 } = new MessageChannel();
      const fields = [
        addField('number', document.getElementById(numberEl), port1),
        addField('cvv', document.getElementById(cvvEl), port2),
      ];
      Promise.all(fields).then(() => emit('ready'));
    },
    setStyle(field, css) {
      if (field !== 'placeholder') send(field, 'style', css);
      else for (const name of Object.keys(ports)) send(name, 'placeholderStyle', css);
    },
    setPlaceholder: (field, text) => send(field, 'placeholder', text),
    setFieldType: (field, type) => send(field, 'type', type),
    setNumberFormat: (format) => send('number', 'format', format),
    validate: () => send('number', 'validate'),
    tokenizeCreditCard: (details) => send('number', 'tokenize', details),
    reload: () => send('number', 'clear'),
  };
})();
