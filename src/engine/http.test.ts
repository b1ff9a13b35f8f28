import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { http, setHttp } from './http';

let server: Server;
let base: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.url === '/silent') return;
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', () => {
      response.writeHead(request.url === '/refused' ? 422 : 200, { 'X-Answer': 'yes' });
      response.end(`${request.method} ${request.headers['content-type']} ${Buffer.concat(chunks)}`);
    });
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('sends a record as JSON and returns status, text and headers', async () => {
  const answer = await http.send({ method: 'PUT', url: `${base}/game`, body: { lives: 5 } });
  expect(answer).toMatchObject({ status: 200, text: 'PUT application/json {"lives":5}' });
  expect(answer.headers['x-answer']).toBe('yes');
});

test('an error status is a response too, with its text', async () => {
  expect(await http.send({ method: 'GET', url: `${base}/refused` })).toMatchObject({ status: 422 });
});

test.each([
  ['a server that never answers', () => ({ url: `${base}/silent`, timeoutMs: 30 })],
  ['nobody at that address', () => ({ url: 'http://127.0.0.1:1/' })],
  ['an address that is none', () => ({ url: 'http://' })],
])('%s gives status 0', async (_name, request) => {
  expect(await http.send({ method: 'GET', ...request() })).toEqual({ status: 0, text: '', headers: {} });
});

test('a replacement that throws counts as no response', async () => {
  setHttp(() => Promise.reject(new Error('broken')));
  expect((await http.send({ method: 'GET', url: '/x' })).status).toBe(0);
  setHttp();
});
