/** The qualities of goods and heroes, from the plainest to black gold: their colour, and what a frame is filled with. */
export const QUALITIES = [
    { key: 'white', color: '#8d98a3', ground: '#8d98a3' },
    { key: 'green', color: '#5fa84f', ground: '#5fa84f' },
    { key: 'blue', color: '#3f88cf', ground: '#3f88cf' },
    { key: 'purple', color: '#9455cf', ground: '#9455cf' },
    { key: 'orange', color: '#e08a26', ground: '#e08a26' },
    { key: 'red', color: '#d63f33', ground: '#d63f33' },
    { key: 'black', color: '#e6b445', ground: '#4a3c22' },
] as const;
