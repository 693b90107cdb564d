// The card vendor's script. It puts the fields for a card's number and code into somebody's page as frames of its own,
// so that the page styles them and hears how they are doing, and never sees what is typed there.
(() => {
  const { origin } = new URL(document.currentScript.src);
  const listeners = {};
  const ports = {};
  let key;

  const emit = (event, ...details) => listeners[event]?.forEach((listener) => listener(...details));
  const send = (field, command, value) => ports[field]?.postMessage({ command, value });

  function addField(field, container, neighbour) {
    const { port1, port2 } = new MessageChannel();
    const frame = document.createElement('iframe');
    frame.title = field === 'number' ? 'Card number' : 'CVV';
    frame.src = `${origin}/card-vendor/field?name=${field}`;
    const started = new Promise((resolve) => {
      port1.onmessage = ({ data: { event, details } }) =>
        event === 'started' ? resolve() : emit(event, ...details);
    });
    frame.addEventListener('load', () => {
      // The page may have gone meanwhile, and its frames with it.
      frame.contentWindow?.postMessage({ key }, '*', [port2, neighbour]);
    });
    container.replaceChildren(frame);
    ports[field] = port1;
    return started;
  }

  /** Leads a card's owner through whatever their bank wants, and tells the page how it goes. */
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
        const { state } = await (await fetch(`${origin}/card-vendor/transactions/${this.token}`)).json();
        if (state === 'new') this.askForCompletion();
        else this.challenge();
      } catch {
        this.tell('error', { message: 'The transaction is not known' });
      }
    }

    /** The shop's server ends the step in which the bank gets to know the browser. */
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
      frame.src = `${origin}/card-vendor/challenge/${this.token}`;
      window.addEventListener('message', ({ source, data }) => {
        if (source !== frame.contentWindow || !data?.challenge) return;
        this.tell(data.challenge);
        if (data.challenge === 'fallback') location.href = `${origin}/card-vendor/bank/${this.token}`;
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
      // The two fields talk to each other past the page.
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
