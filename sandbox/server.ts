import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Booking } from '../app/api/types/booking';
import { type Fault, setFaults, withFaults } from './faults';
import type { SandboxAnswer } from './http';
import { answer } from './routes';
import { allBookings } from './world/bookings';

const cors = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*, Authorization',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Expose-Headers': '*',
};

interface RunningSandbox {
  url: string;
  setFaults: (faults: Fault[]) => void;
  /** Every booking that the airline has. */
  bookings: () => Booking[];
  close: () => void;
}

/** The airline on a port of this machine. `POST /faults` takes a list of faults; an empty one ends them. */
export function startSandbox(port = 4010) {
  const server = createServer((request, response) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk) => chunks.push(chunk));
    request.on('end', async () => {
      if (request.method === 'OPTIONS') return response.writeHead(204, cors).end();
      const { pathname, searchParams } = new URL(request.url ?? '/', 'http://sandbox');
      const text = Buffer.concat(chunks).toString();
      if (pathname === '/faults') {
        setFaults(JSON.parse(text || '[]') as Fault[]);
        return response.writeHead(204, cors).end();
      }
      const given = await withFaults(pathname, () =>
        answer({
          method: request.method ?? 'GET',
          path: pathname,
          query: searchParams,
          headers: request.headers as Record<string, string>,
          body: text ? JSON.parse(text) : undefined,
        }),
      ).catch((failure): SandboxAnswer => {
        console.error(`${request.method} ${pathname}`, failure);
        return { status: 500 };
      });
      if (!given) return response.destroy();
      const { status, body, raw, headers } = given;
      response
        .writeHead(status, { ...cors, 'Content-Type': raw?.type ?? 'application/json', ...headers })
        .end(raw?.content ?? (status === 204 ? undefined : JSON.stringify(body ?? null)));
    });
  });
  return new Promise<RunningSandbox>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', () => {
      resolve({
        url: `http://localhost:${(server.address() as AddressInfo).port}`,
        setFaults,
        bookings: allBookings,
        close: () => {
          server.closeAllConnections();
          server.close();
        },
      });
    });
  });
}
