/*
 * Builds star icons from three layers, each covering part of the one before: a dark edge, a
 * smaller face and two pale facets for shine.
 */
import type { Drawing, Pictures } from '#tools/ui/drawing';
import { lit } from './color';
import { down, path, polygon, type Paint, type Point } from './svg';

/**
 * The radii and the facets' path are fixed numbers that fit 40, so they must change along with it.
 */
const SIZE = 40;

/** The corners of a star with five points. */
const corners = (radius: number): Point[] =>
    Array.from({ length: 10 }, (_, i) => {
        // Even corners are tips, odd ones notches at half the radius. The first points straight
        // up: radius 18.5 puts it at 20, 2.5.
        const [angle, length] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? radius * 0.5 : radius];
        return [SIZE / 2 + Math.cos(angle) * length, SIZE / 2 + 1 + Math.sin(angle) * length];
    });

const star = (face: Paint, edge: string, shine: number): Drawing => ({
    width: SIZE,
    height: SIZE,
    body:
        polygon(corners(18.5), { fill: edge, stroke: edge, width: 3, more: 'stroke-linejoin="round"' }) +
        polygon(corners(16.5), { fill: face, stroke: face, width: 1, more: 'stroke-linejoin="round"' }) +
        path('M20 5L24.5 15L20 21L15.5 15zM4.5 16L15.5 15L20 21L13 22z', { fill: '#ffffff', opacity: shine }),
});

/** Stars to be tinted, the hollow where one is missing, and golden ones. */
export const stars = {
    星: star(down('#ffffff', '#e4e8ec', '#aeb6be'), '#0b0d10', 0.35),
    星_空: star('#20262b', '#0b0d10', 0.03),
    星_金: star(down(lit('#f5b64a', 0.6), '#f5b64a', lit('#f5b64a', -0.3)), '#0b0d10', 0.3),
} satisfies Pictures;
