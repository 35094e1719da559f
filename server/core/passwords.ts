import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { onThreads } from './inTurns';

const COST = { N: 2 ** 14, r: 8, p: 5 };
const compute = promisify<string, Buffer, number, object, Buffer>(scrypt);
const derive = (password: string, salt: Buffer) => onThreads(() => compute(password, salt, 32, COST));

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const key = await derive(password, salt);
  return `${salt.toString('base64')}.${key.toString('base64')}`;
}

/** Takes as long for an account that does not exist, so that nobody can find out which do. */
export async function isPassword(password: string, hash = NOBODY): Promise<boolean> {
  const [salt, key] = hash.split('.').map((part) => Buffer.from(part, 'base64')) as [Buffer, Buffer];
  const given = await derive(password, salt);
  return given.length === key.length && timingSafeEqual(given, key);
}

const NOBODY = `${Buffer.alloc(16).toString('base64')}.${Buffer.alloc(32).toString('base64')}`;
