import { clientApp } from './clientApp';
import { DEMO_PASSWORD, demoAccounts } from './demo/accounts';
import { startServer } from './index';

const port = Number(process.env.PORT) || 4000;

startServer({ port }).then(
  ({ url, close }) => {
    console.log(`${clientApp.name}'s demo city answers at ${url}/api/`);
    console.log(`Sign in as ${demoAccounts.main} with the password ${DEMO_PASSWORD}`);
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void close());
  },
  (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is in use. Choose another with PORT=…` : error);
    process.exitCode = 1;
  },
);
