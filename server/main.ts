import { mailEvents } from './accounts/mails';
import { DEMO_PASSWORD, demoAccounts } from './demo/accounts';
import { startServer } from './index';

const port = Number(process.env.PORT) || 4000;
const host = process.env.LISTEN_HOST || undefined;
/** The optional argument is the folder of the web build to serve. */
const webRoot = process.argv[2];

mailEvents.on('sent', ({ to, subject, link, code }) =>
  console.log(`\nMail to ${to}: ${subject}\n${link ?? code}`),
);

startServer({ port, host, webRoot }).then(
  ({ url, close }) => {
    console.log(`\n${webRoot ? 'Ulvara is at' : 'The local server answers at'} ${url}/\n`);
    console.log(`To sign in: ${demoAccounts.main}, password ${DEMO_PASSWORD}`);
    // The terminal and `npm start` both pass a signal on, and the second one must not end the process before it has saved.
    let closing: Promise<void> | undefined;
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
      process.on(signal, () => (closing ??= close()));
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Stop what uses it, or choose another one: PORT=${port + 1} npm start`
        : error,
    );
    process.exitCode = 1;
  },
);
