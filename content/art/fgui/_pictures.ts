/*
 * Ties the names of pictures to the functions that draw them. Loading the table draws nothing; the
 * work is done when an entry is called.
 */
import { EDGE, HEIGHT, WIDTH } from '#content/map/mainCity';
import type { Pictures } from '#tools/ui/drawing';
import { night, terrain } from '../city/terrain';
import { barricade } from '../scene/barricade';
import { invasion } from '../scene/invasion';
import { roof } from '../scene/roof';
import { siege } from '../scene/siege';
import { stadium } from '../scene/stadium';
import { vault } from '../scene/vault';
import { overview, overviewRoads } from '../world/overview';

/** Large pictures that layouts name. */
export default {
    主城_地面: () => terrain(WIDTH, HEIGHT, EDGE),
    英雄_背景: roof,
    尸潮入侵_背景: invasion,
    王者争霸_赛场: stadium,
    首府_战场: siege,
    阵营_金库: vault,
    阵营_丧尸: barricade,
    世界_全图: overview,
    世界_道路: overviewRoads,
    // Takes the same three measures as the ground above, so both pictures keep the same size.
    主城_夜色: () => night(WIDTH, HEIGHT, EDGE),
} satisfies Pictures;
