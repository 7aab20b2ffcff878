import type { RefRows } from '#app/generated/refGen/RefBase';

/** How far a player has come. */
export interface Progress {
    pieceId: number;
    getProperty(id: number): number | string | undefined;
    isFinished(taskId: number): boolean;
}

/** Whether a feature is open. One without a row always is. */
export function isOpen(row: RefRows['functionLimit'] | undefined, progress: Progress): boolean {
    const isMet = ({ type, subType, number = 0 }: RefRows['functionLimit']['condition'][number]): boolean => {
        switch (type) {
            case 'attribute':
                return Number(progress.getProperty(subType)) >= number;
            case 'chapterPieceId':
                return progress.pieceId > subType;
            case 'chapterTask':
                return progress.isFinished(subType);
        }
    };
    return !row || row.condition.every(isMet);
}
