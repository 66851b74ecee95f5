import { startBackend } from '../local-backend/server';

/** The local backend at the port that `PORT` names, or at the usual one. */
export async function serveBackend(options: { webRoot?: string } = {}) {
  const port = Number(process.env.PORT) || 4000;
  try {
    return await startBackend({ ...options, port, log: console.log });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken. Another one can be named: PORT=${port + 1}`);
    process.exit(1);
  }
}
