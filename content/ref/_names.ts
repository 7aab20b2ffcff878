import nameFirst from './nameFirst';
import nameSecond from './nameSecond';

/** The name of somebody whom nobody plays, by his number. Neighbours share neither half of it. */
export function nameOf(id: number): string {
    const first = nameFirst.rows[id % nameFirst.rows.length]!;
    const second = nameSecond.rows[(7 * id + Math.floor(id / nameFirst.rows.length)) % nameSecond.rows.length]!;
    return first.firstName + second.name;
}
