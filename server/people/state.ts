import type { Conversation } from './chatter';
import type { Happening } from './happen';

export interface PeopleState {
    /** Until when those have lived whom nobody plays; 0 while there are none. */
    livedUntil: number;
    /** What they talk about, by channel: 0 is the world's, the others are those of forces. */
    conversations: Record<number, Conversation>;
    /** When each conversation was heard last, by channel and words. */
    heard: Record<string, number>;
    /** What has happened lately, the last one last. */
    happened: Happening[];
}

export const newPeople = (): PeopleState => ({ livedUntil: 0, conversations: {}, heard: {}, happened: [] });
