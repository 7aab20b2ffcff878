export interface PeopleState {
    /** Until when those have lived whom nobody plays; 0 while there are none. */
    livedUntil: number;
}

export const newPeople = (): PeopleState => ({ livedUntil: 0 });
