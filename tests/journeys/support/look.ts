// Opens every link in the browser build, takes its picture and asks an accessibility checker about it:
// npm run look -- FOLDER [--width=390] [--mode=dark] [--type=2]
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { source as checker } from 'axe-core';
import { appFiles } from '../../../sandbox/core/app';
import { listen } from '../../../sandbox/core/http';
import { createSandbox } from '../../../sandbox/core/sandbox';
import { cardAccount } from '../../../sandbox/cashback/data';
import { buildWeb, webFolder } from '../../../scripts/webBuild';
import { findLinks } from '../../phones/links';
import { launchChromium } from './chromium';
import { enlargeType } from './largeType';
import { startVisit, type Visit } from './visit';

const words = process.argv.slice(2);
const option = (name: string, usual: string) =>
  words.find((word) => word.startsWith(`--${name}=`))?.split('=')[1] ?? usual;
const folder = words.find((word) => !word.startsWith('--')) ?? 'pictures';
const width = Number(option('width', '390'));
const type = Number(option('type', '1'));
const mode = option('mode', 'light') as 'light' | 'dark';

const sandbox = createSandbox();
const [wallet] = cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets;
/** Values for the links' parameters, from the demo customer's data. Others get 1, and their screens find nothing. */
const values: Record<string, string> = {
  walletId: wallet!.id,
  walletid: wallet!.id,
  cardId: wallet!.cards[0]!.id,
  transactionId: wallet!.transactions[5]!.id,
  retailerId: 'rp-marlow-books',
  scheduledTopUpId: 'auto-1',
  lowBalanceTopUpId: 'auto-2',
  articleId: '5NUqieVlqXHMzFOlStmmRu',
};
/** This link opens a dialog that would cover all later screens, so it comes last. */
const LAST = 'home/billing/direct-debit';

// `enlargeType` sets line heights with `!important`, which the rule about spacing would report.
const CHECK = `axe.run(document, {
  iframes: false,
  resultTypes: ['violations'],
  rules: { 'avoid-inline-spacing': { enabled: false } },
}).then(
  ({ violations }) => violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, any }) => id + ': ' + (any[0]?.message ?? '') + ' ' + html.slice(0, 200)))
)`;

/** Takes the picture of everything that is on the display, and returns the findings. */
async function look(visit: Visit, screen: string) {
  await visit.settled();
  await enlargeType(visit, type);
  const name = [screen.replaceAll('/', '_'), mode, width, ...(type === 1 ? [] : [`type${type}`])].join('-');
  await visit.page.screenshot({ path: join(folder, `${name}.png`) });
  return visit.page.evaluate<string[]>(CHECK);
}

async function main() {
  mkdirSync(folder, { recursive: true });
  await buildWeb();
  const server = await listen(sandbox, { port: 0, app: appFiles(webFolder) });
  const browser = await launchChromium();
  const open = async (customer?: string) => {
    const context = await browser.newContext({
      viewport: { width, height: 844 },
      colorScheme: mode,
      reducedMotion: 'reduce',
      bypassCSP: true,
    });
    const visit = await startVisit(context, sandbox, `http://localhost:${server.port}`);
    await visit.logIn(customer);
    await visit.page.evaluate(checker);
    return visit;
  };
  let findings = 0;
  const report = async (visit: Visit, name: string) => {
    for (const finding of await look(visit, name)) {
      findings += 1;
      console.log(`${name}\n  ${finding}`);
    }
  };

  // No link opens a message that covers Home. This customer has one.
  const home = await open('Grace Liu');
  await home.element('pop-up').waitFor();
  await report(home, 'home/pop-up');
  await home.page.close();

  const visit = await open();
  const follow = (link: string) =>
    visit.phone((phone, address) => phone.emit('link', address), `qv://${link}`);
  await follow(`cashback/wallet/${wallet!.id}`);
  await visit.text('Maybe later').click();
  const links = findLinks((name) => values[name] ?? '1').filter((link) => link !== LAST);
  for (const link of [...links, LAST]) {
    await follow(link);
    await report(visit, link);
  }
  console.log(`${links.length + 2} screens, ${findings} serious findings`);
  await browser.close();
  await server.close();
  process.exitCode = findings > 0 ? 1 : 0;
}

void main();
