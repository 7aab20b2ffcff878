import { type Amount, BigNum } from '#libutil/BigNum';

const [ENOUGH, SHORT] = ['#6de040', '#cb3737'];

/** A text in a colour, for texts that read markup. */
export const inColor = (color: string | undefined, text: string | number): string => `[color=${color}]${text}[/color]`;

/** "have/need" for a text that reads markup: green when there is enough, else red. */
export function haveOfNeed(have: Amount, need: Amount, write: (amount: Amount) => string = String): string {
    const isEnough = BigNum.isGreaterThanOrEqualTo(have, need);
    return `${inColor(isEnough ? ENOUGH : SHORT, write(have))}/${write(need)}`;
}
