import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { across, group, path, rect } from '../svg';

/** The band behind a hero who calls out a skill; it comes from the left or, turned round, from the right. */
export function band(color: string, isLeft: boolean): Drawing {
    const [width, height] = [420, 92];
    const outline = 'M0 8H396L372 84H0z';
    const body = [
        path(outline, { fill: across('#0b0e12f0', [0.55, faint(lit(color, -0.55), 0.92)], [1, faint(color, 0.1)]) }),
        path('M0 8H396L394.6 12H0z', { fill: across(lit(color, 0.5), [0.7, color], [1, faint(color, 0)]) }),
        path('M0 80H373.2L372 84H0z', { fill: across(color, [0.6, faint(color, 0.7)], [1, faint(color, 0)]) }),
        ...[0, 1, 2, 3].map((i) =>
            path(`M${316 + i * 16} 14h6l-20 64h-6z`, { fill: faint(lit(color, 0.4), 0.2 - i * 0.04) }),
        ),
    ].join('');
    return { width, height, body: isLeft ? body : group(`transform="matrix(-1 0 0 1 ${width} 0)"`, body) };
}

/** A cut of light through the darkened screen: two heroes act as one. Its ends fade, where the window is wider. */
export const slash: Drawing = {
    width: 750,
    height: 420,
    body: [
        path('M0 110L750 0V310L0 420z', {
            fill: across('#1a0f0800', [0.16, '#4a270ee8'], '#d98a2c', [0.84, '#4a270ee8'], '#1a0f0800'),
        }),
        path('M0 110L750 0V7L0 117z', { fill: across('#ffb84a00', '#fff2d0', '#ffb84a00') }),
        path('M0 413L750 303V310L0 420z', { fill: across('#ffb84a00', '#fff2d0', '#ffb84a00') }),
        ...Array.from({ length: 14 }, (_, i) => {
            const y = 130 + ((i * 53) % 250);
            return rect(((i * 97) % 640) - 40, y - ((i * 97) % 640) * 0.147, 120 + (i % 4) * 50, 2.4, {
                fill: faint('#ffe9b8', 0.3),
                more: `transform="rotate(-8.3 ${((i * 97) % 640) - 40} ${y})"`,
            });
        }),
    ].join(''),
};
