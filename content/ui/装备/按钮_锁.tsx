/**
 * Shows a dim open padlock until page 锁 is 是, which swaps in a gold closed one.
 */
export default (
    <button w={72} h={88} pages={{ 锁: ['否', '是'] }} justify="center" align="center">
        <image
            src="icon:padlock-open"
            w={44}
            h={44}
            tint="dim"
            on={[['锁=是', { src: 'icon:padlock', tint: 'gold' }]]}
        />
    </button>
);
