/** The way from one form or sheet to the next takes less. */
const PAUSE_MS = 1000;

let open = 0;
let payments = 0;
let waiting: (() => void)[] = [];

function goOn() {
  if (open) return;
  const actions = waiting;
  waiting = [];
  for (const action of actions) action();
}

/** What must not be interrupted: a payment, a checkout, a form, a sheet. */
export const openWork = {
  isOpen: () => open > 0,

  /** Returns what ends it. */
  begin() {
    open += 1;
    return () => {
      setTimeout(() => {
        open -= 1;
        goOn();
      }, PAUSE_MS);
    };
  },

  /** Then a link, too, leads nowhere, though the user has tapped it: it may be the one back from their bank. */
  isPaying: () => payments > 0,

  /** Returns what ends it. */
  pay() {
    payments += 1;
    return () => {
      payments -= 1;
    };
  },

  /** Runs the action at once, or when all that is open has been left. */
  whenDone(action: () => void) {
    waiting.push(action);
    goOn();
  },
};
