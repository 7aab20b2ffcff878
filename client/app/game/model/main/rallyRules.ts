import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

/** What everybody can be told of in a rally: zombies of the first kind, one for each level. */
const KIND = 1;

type Tables = Pick<RefBase, 'RefMgrbandit'>;

export const bossOf = (level: number, { RefMgrbandit }: Tables): RefRows['bandit'] | undefined =>
    RefMgrbandit.getRef(['id', 'type'], level, KIND);

export const bosses = ({ RefMgrbandit }: Tables): readonly RefRows['bandit'][] => RefMgrbandit.getTlRef('type', KIND)!;
