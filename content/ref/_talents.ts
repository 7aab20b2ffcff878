import { inWords, raisesBy, type Bonus } from './_bonus';
import { heroes, type Hero } from './_heroes';

interface Talent {
    /** 10 × the hero's id + its place. */
    id: number;
    name: string;
    attribute: Bonus[];
}

/** Thousandths that a talent is worth, by the quality of the hero. */
const WORTH = [0, 40, 50, 65, 80, 100, 130];
/** From season 2 on, talents are worth so much more. */
const LATER = 1.5;

/** The talents of a hero by season: the one he was born with, and the one that his awakening adds. */
export function talentsOf({ resId, quality, talent, awakened }: Hero) {
    const inSeason = ({ name, raises: list }: Hero['talent'], place: number, factor: number): Talent => ({
        id: 10 * resId + place,
        name,
        attribute: list.map((one) => raisesBy(WORTH[quality]! * factor, ...one)),
    });
    return {
        born: inSeason(talent, 1, 1),
        bornLater: inSeason(talent, 2, LATER),
        awakened: awakened && inSeason(awakened, 3, 1),
        awakenedLater: awakened && inSeason(awakened, 4, LATER),
    };
}

export const talentInWords = ({ name, attribute }: Talent): string => `${name}：${inWords(attribute)}`;

export const talents: Talent[] = Object.values(heroes).flatMap((hero) =>
    Object.values(talentsOf(hero)).flatMap((talent) => talent ?? []),
);
