/** A moment that the game makes much of: its picture, what it is about, and a sentence. */
export default (
    <com
        w={702}
        h={510}
        opaque={false}
        motions={{
            t0: [
                { of: 'picture', at: 0, ms: 420, scale: [1.12, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'icon', at: 260, ms: 320, scale: [2, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'text_words', at: 520, ms: 420, alpha: [0, 1] },
            ],
        }}
    >
        <loader name="picture" at={[0, 0]} w={702} h={420} pivot={[0.5, 0.5]} />
        <loader name="icon" at={[251, 90]} w={200} h={200} pivot={[0.5, 0.5]} />
        <text name="text_words" size={24} color="gold" outline align="center" at={[21, 432]} w={660} h={72}>
            “她上班了”写完了。天亮的时候，城里又多了一排灯。
        </text>
    </com>
);
