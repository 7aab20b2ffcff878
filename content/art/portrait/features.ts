/*
 * Draws the nose and mouth of a head turned to the left, so that its left side is the far one, as
 * strings of SVG markup. Both functions read the traits of the look, damp the widths and lengths,
 * and place their group left of the middle. Colors come from the skin that the caller passes in. A
 * dead look leaves mouth() early for torn(), which knows no traits and uses coordinates of the
 * head itself.
 */
import { mix } from '../color';
import { between, blur, clip, down, ellipse, group, num, path } from '../svg';
import type { PersonLook } from './look';
import type { Skin } from './skin';

/** A line down to the tip, light on one side of it, shade on the other. */
export function nose({ woman, features = {} }: PersonLook, skin: Skin): string {
    const { width = 1, length = 1, bent = 0 } = features.nose ?? {};
    // The traits count for about half here: width = 1.4 becomes a factor of 1.2, and for a woman
    // 0.8 * 1.2 = 0.96. The last value is the opacity of the ridge line, fainter for a woman.
    const [wide, long, line] = [
        (woman ? 0.8 : 1) * (1 + (width - 1) * 0.5),
        (woman ? 0.86 : 1) * (1 + (length - 1) * 0.6),
        woman ? 0.4 : 0.75,
    ];
    return group(
        `transform="translate(-25 0) scale(${num(wide)} ${num(long)}) skewX(${num(bent * -2)})"`,
        blur(1.6, path('M3 -8C8 10 14 24 18 36C14 44 6 42 2 40C6 30 4 12 3 -8z', { fill: skin.shade, opacity: 0.62 })),
        blur(
            1.2,
            path('M-1 -8C-2 10 -10 24 -11 32C-8 38 -3 38 -1 32C2 22 3 8 2 -8z', { fill: '#fff0d0', opacity: 0.72 }),
        ),
        path('M0 -4C-2 10 -13 24 -14 33C-14 40 -8 43 -2 42', { stroke: skin.shade, width: 1.8, opacity: line }),
        path('M-3 40C0 35 9 35 11 40C8 44 0 44 -3 40z', { fill: mix(skin.deep, '#1a0810', 0.4), opacity: 0.85 }),
        path('M17 30C22 33 21 41 15 42', {
            stroke: skin.shade,
            width: 2.2,
            opacity: line + 0.1,
            more: 'stroke-linecap="round"',
        }),
    );
}

export function mouth(look: PersonLook, skin: Skin): string {
    const { woman, features = {} } = look;
    if (look.dead) return torn();
    const { smile = 0, width = 1, lips = 1, smirk = 0, teeth } = features.mouth ?? {};
    const painted = lips >= 1.4;
    // Full lips, from 1.4 on, count as painted and take much more of the red. This affects a
    // woman's color alone.
    const lip = woman ? mix(skin.own, '#b8202e', painted ? 0.74 : 0.42) : mix(skin.own, '#8a342e', 0.46);
    const size = 1 + (width - 1) * 0.6;
    const full = 1 + (lips - 1) * 0.3;
    // Corners rise with a smile, the near one more with a smirk.
    const [left, right] = [-(woman ? 16 : 19) * size, (woman ? 24 : 29) * size];
    // The sign of the smirk picks the corner: 1 lifts the near one by 6, -1 lifts the far one by
    // 5. With smile = 0.4 and smirk = 0.5 far is -2.2 and near is -2.2 - 3 = -5.2.
    const [far, near] = [-5.5 * smile + Math.min(0, smirk) * 5, -5.5 * smile - Math.max(0, smirk) * 6];
    const middle = 1.5 + smile * 2.5;
    const [upper, lower] = [6 * full, (woman ? 10 : 7) * full + smile * 1.5 + (teeth ? 4 : 0)];
    // Pieces of one path: seam() runs from the left corner to the right one, back() returns and
    // closes. They must follow start in this order, as each begins where the one before ends.
    const seam = (drop: number): string =>
        `C${num(left * 0.5)} ${num(middle + drop)} ${num(right * 0.45)} ${num(middle + drop)} ${num(right)} ${num(near)}`;
    const start = `M${num(left)} ${num(far)}`;
    const back = (y: number): string =>
        `C${num(right * 0.5)} ${num(y)} ${num(left * 0.6)} ${num(y)} ${num(left)} ${num(far)}z`;
    // Used both to fill the lower lip and to clip its shine, which therefore can't spill onto the
    // chin.
    const under = `${start}${seam(0)}${back(middle + lower * 1.3)}`;
    return group(
        `transform="translate(${woman ? '-24 57' : '-23 62'})"`,
        blur(2.2, ellipse(2, middle + lower + 5, 14, 3.4, { fill: skin.shade, opacity: 0.55 })),
        path(
            `${start}C${num(left * 0.6)} ${num(far * 0.4 - upper * 0.8)} -7 ${num(-upper - 1)} -3 ${num(-upper * 0.75)}C1 ${num(-upper - 1)} ${num(right * 0.45)} ${num(near * 0.5 - upper * 0.7)} ${num(right)} ${num(near)}C${num(right * 0.45)} ${num(middle)} ${num(left * 0.5)} ${num(middle)} ${num(left)} ${num(far)}z`,
            { fill: mix(lip, '#3a0f1c', 0.34) },
        ),
        path(under, { fill: between([left, 0], [right, 8], mix(lip, '#ffd9b8', 0.3), lip, mix(lip, '#3a0f1c', 0.3)) }),
        teeth
            ? path(
                  `M${num(left * 0.82)} ${num(far * 0.8 + 0.6)}C${num(left * 0.5)} ${num(middle)} ${num(right * 0.45)} ${num(middle)} ${num(right * 0.85)} ${num(near * 0.85 + 0.8)}${`C${num(right * 0.5)} ${num(middle + lower * 0.95)} ${num(left * 0.5)} ${num(middle + lower * 0.95)} ${num(left * 0.82)} ${num(far * 0.8 + 0.6)}z`}`,
                  {
                      fill: between([left, 0], [right, 0], '#fffaf0', '#cfc0b8'),
                      stroke: '#2e0c14',
                      width: 1.6,
                  },
              )
            : '',
        teeth
            ? ''
            : clip(
                  under,
                  blur(
                      1.2,
                      ellipse(-4, middle + lower * 0.55, 7, 1.8, { fill: '#fff3ea', opacity: woman ? 0.65 : 0.3 }),
                  ),
              ),
        path(`${start}${seam(0)}`, { stroke: '#2e0c14', width: 2.4, more: 'stroke-linecap="round"' }),
        smile > 0.25 || smirk
            ? path(`M${num(right + 5)} ${num(near - 6)}q5 6 1 13`, {
                  stroke: skin.shade,
                  width: 2.2,
                  opacity: 0.6,
                  more: 'stroke-linecap="round"',
              })
            : '',
    );
}

/** The mouth of the dead: open, with what is left of their teeth. */
function torn(): string {
    // A negative length turns the tooth around, so the same shape serves the lower row. Upper
    // teeth measure 6, 9, 12 and again 6, 9, 12. Lower ones stand at every second place, which
    // leaves gaps.
    const tooth = (x: number, y: number, length: number): string =>
        path(`M${x} ${y}l1.5 ${length}h3l2 ${-length}z`, { fill: down('#efe4c4', '#a08c62') });
    const all = [-40, -33, -26, -18, -10, -2].map(
        (x, i) => tooth(x, 58, 6 + (i % 3) * 3) + (i % 2 ? tooth(x, 84, -7 - (i % 3) * 2) : ''),
    );
    return (
        path('M-46 58C-30 50 -4 52 8 56C12 70 0 90 -20 90C-38 88 -46 74 -46 58z', { fill: '#1c060a' }) +
        all.join('') +
        path('M-34 86q2 16 -2 24M-14 90q4 14 1 20M2 82q4 12 2 22', {
            stroke: '#7a1a16',
            width: 4.5,
            opacity: 0.85,
            more: 'stroke-linecap="round"',
        })
    );
}
