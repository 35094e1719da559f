import { EventEmitter } from 'node:events';
import type { Server } from 'node:http';
import { watchConnections } from './connections';

test('whoever holds the door open for themselves loses what was quiet for longest, and nobody else anything', () => {
  const server = new EventEmitter();
  watchConnections(server as Server);
  const ended: string[] = [];
  const connect = (remoteAddress: string, name: string) => {
    const socket = new EventEmitter();
    const destroy = () => {
      ended.push(name);
      socket.emit('close');
    };
    server.emit('connection', Object.assign(socket, { remoteAddress, destroy }));
  };
  for (let index = 0; index < 90; index += 1) connect('203.0.113.7', 'clinic');
  // Each time from another address of the same network.
  for (let index = 0; index < 2912; index += 1) connect(`2001:db8:7:1::${index.toString(16)}`, `${index}`);
  connect('203.0.113.8', 'somebody');
  expect(ended).toEqual(['0', '1', '2']);
});
