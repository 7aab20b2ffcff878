/*
 * Holds the written talk to rules that its types can't express: jokes must be unique, lines must
 * fit the chat's limit, and names quoted to players must occur in the game's sources. Those are
 * read by relative paths, so the working directory matters.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import gameConfig from '#content/ref/gameConfig';
import { answers, ways } from './answers';
import { days } from './days';
import { evenings } from './evenings';
import { members } from './members';
import { news } from './news';

const linesOf = (talks: readonly string[]): string[] => talks.flatMap((talk) => talk.split(' / '));
const among = [
    ...evenings,
    ...[...days, ...members].flatMap(({ talks }) => talks),
    ...Object.values(news).flatMap(({ all, own }) => [...all, ...own]),
];

test('no joke is told twice, in whatever channel, and none is longer than players may write', () => {
    // The marks > and < only say who speaks, so lines that differ in nothing else count as the
    // same joke.
    const lines = linesOf(among).map((line) => line.replace(/^[<>]/, ''));
    expect(lines.filter((line, i) => lines.indexOf(line) < i)).toEqual([]);
    const most = gameConfig.rows.find(({ key }) => key === 'chatContentLimit')!.value as number;
    const all = [...lines, ...linesOf([...answers, ...ways].flatMap((one) => one.lines))];
    expect(all.filter((line) => line.length > most)).toEqual([]);
});

test('what players are told to open is called so in the game', () => {
    const sources = ['content/ui', 'content/ref', 'client/app/game/ctrl'].flatMap((folder) =>
        readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
    );
    const game = sources.flatMap((file) => (/\.tsx?$/.test(file) ? readFileSync(file, 'utf8') : [])).join('\n');
    const names = ways.flatMap(({ lines }) => [...lines.join().matchAll(/“([^”]+)”/g)].map(([, name]) => name!));
    // A name must fill a whole literal or element text; being part of a longer one isn't enough.
    const isThere = (name: string): boolean => new RegExp(`['">]\\s*${name}\\s*['"<]`).test(game);
    // Without this, a pattern that finds no names would let the next check pass on an empty list.
    expect(names.length).toBeGreaterThan(50);
    expect([...new Set(names)].filter((name) => !isThere(name))).toEqual([]);
});
