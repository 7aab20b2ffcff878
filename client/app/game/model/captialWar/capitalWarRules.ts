/** Days from a day of the server to the next one with a war for the capital; 0: it is that day. */
export function daysToNextWar(day: number, firstDay: number, interval: number): number {
    if (day <= firstDay) return firstDay - day;
    return (interval - ((day - firstDay) % interval)) % interval;
}
