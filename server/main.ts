import { startServer } from './index';

const port = Number(process.env.PORT) || 4000;

startServer({ port }).then(
  ({ url }) => console.log(`The demo city answers at ${url}/api/`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another one: PORT=4001 npm run server`
        : error,
    );
    process.exitCode = 1;
  },
);
