import { copyFileSync, cpSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import {
  closeDatabase,
  copyDatabase,
  databaseIn,
  FolderInUse,
  HalfCopy,
  holdFolder,
  IncompleteData,
  openDatabase,
} from './database';

const newFolder = () => mkdtempSync(join(tmpdir(), 'chenglan-'));

test('a copy that lacks the newest records is not started in silence, and a whole one is', () => {
  const [folder, alone, whole, later] = Array.from({ length: 4 }, newFolder);
  const db = openDatabase(folder);
  db.exec('CREATE TABLE notes (text TEXT); INSERT INTO notes VALUES (1)');
  copyFileSync(databaseIn(folder), databaseIn(alone));
  cpSync(folder, whole, { recursive: true });
  closeDatabase(db);
  copyFileSync(databaseIn(folder), databaseIn(later));

  expect(() => openDatabase(alone)).toThrow(IncompleteData);
  for (const copy of [whole, later]) {
    const opened = openDatabase(copy);
    expect(opened.prepare('SELECT count(*) AS n FROM notes').get()).toEqual({ n: 1 });
    closeDatabase(opened);
  }
});

test('a folder has one service at a time', () => {
  const folder = newFolder();
  const letGo = holdFolder(folder);
  expect(() => holdFolder(folder, 0)).toThrow(FolderInUse);
  letGo();
  holdFolder(folder, 0)();
});

test('a backup is taken while others write, and started only once it is whole', () => {
  const [folder, copy] = [newFolder(), newFolder()];
  const db = openDatabase(folder);
  db.exec(
    'CREATE TABLE notes (text TEXT); INSERT INTO notes VALUES (1); BEGIN; INSERT INTO notes VALUES (2)',
  );
  const finish = copyDatabase(folder, copy);
  db.exec('COMMIT');
  expect(() => openDatabase(copy)).toThrow(HalfCopy);
  finish();
  expect(openDatabase(copy).prepare('SELECT count(*) AS n FROM notes').get()).toEqual({ n: 1 });
});
