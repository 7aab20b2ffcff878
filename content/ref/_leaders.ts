import type { HeroName } from './_heroes';
import { BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/** Whose pictures it shows, by the names of `图标_丧尸` and of the portrait. */
const looks = { 活死人: 'wanderer', 异化人: 'bride', 生化武者: 'watchman', 肥龙: 'king' } as const;

/** A beast has a figure of its own in `heroAni`. */
type Entry = [resId: number, quality: number, look: keyof typeof looks, like: HeroName, beast?: 'licker' | 'dragon'];

/** Those who lead soldiers though no player can have them, and the heroes whose soldiers and skills they share. */
const entries = {
    /** Holds the defence line where no hero stands. */
    防线: [650001, GREEN, '活死人', '石守桥'],
    活死人: [650011, GREEN, '活死人', '贺通'],
    异化人: [650012, BLUE, '异化人', '葛净'],
    生化武者: [650013, PURPLE, '生化武者', '岳满山'],
    肥龙: [650014, ORANGE, '肥龙', '祝拔萃'],
    舔食者: [650021, PURPLE, '异化人', '阿准', 'licker'],
    猎杀者: [650022, ORANGE, '生化武者', '段一刀'],
    生化飞龙: [650023, RED, '肥龙', '晏归', 'dragon'],
} satisfies Record<string, Entry>;

export type LeaderName = keyof typeof entries;

export const leaders = (Object.entries(entries) as [LeaderName, Entry][]).map(([name, entry]) => {
    const [resId, quality, look, like, beast] = entry;
    const image = looks[look];
    return {
        name,
        resId,
        quality,
        like,
        icon: `ui://图标_丧尸/${look}`,
        image: `丧尸_${image}.png`,
        figure: beast ?? image,
    };
});
