import type { HeroName } from './_heroes';
import { BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/** Whose pictures it shows, of `图标_丧尸` and in full length, and which figure of `soldierAni` it has. */
const looks = {
    活死人: ['wanderer', '感染者'],
    异化人: ['bride', '利爪'],
    生化武者: ['watchman', '刀锋'],
    肥龙: ['king', '利爪'],
} as const;

type Entry = [resId: number, quality: number, look: keyof typeof looks, like: HeroName];

/** Those who lead soldiers though no player can have them, and the heroes whose soldiers and skills they share. */
const entries = {
    /** Holds the defence line where no hero stands. */
    防线: [650001, GREEN, '活死人', '石守桥'],
    活死人: [650011, GREEN, '活死人', '贺通'],
    异化人: [650012, BLUE, '异化人', '葛净'],
    生化武者: [650013, PURPLE, '生化武者', '段一刀'],
    肥龙: [650014, ORANGE, '肥龙', '石守桥'],
    舔食者: [650021, PURPLE, '异化人', '阿准'],
    猎杀者: [650022, ORANGE, '生化武者', '岳满山'],
    生化飞龙: [650023, RED, '肥龙', '晏归'],
} satisfies Record<string, Entry>;

export type LeaderName = keyof typeof entries;

export const leaders = (Object.entries(entries) as [LeaderName, Entry][]).map(([name, entry]) => {
    const [resId, quality, look, like] = entry;
    const [image, figure] = looks[look];
    return { name, resId, quality, like, icon: `ui://图标_丧尸/${look}`, image: `丧尸_${image}.png`, figure };
});
