/** The home of the player's force, behind what stands on it. Its component has the pages 势力. */
export const Home = ({ low = 0 }: { low?: number }) => [
    <loader
        src="file:阵营_1"
        left={0}
        right={0}
        top={0}
        bottom={-low}
        fit="cover"
        on={[
            ['势力=2', { src: 'file:阵营_2' }],
            ['势力=3', { src: 'file:阵营_3' }],
        ]}
    />,
    <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={-low} h={200} />,
];

export const FORCES = { 势力: ['1', '2', '3'] };
