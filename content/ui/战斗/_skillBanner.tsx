/** A hero calls out what he does. Comes in from his side of the screen. */
export function SkillBanner({ side }: { side: '左' | '右' }) {
    const isLeft = side === '左';
    const way = isLeft ? -1 : 1;
    return (
        <com
            w={420}
            h={150}
            motions={{
                t0: [
                    { of: 'back', at: 0, ms: 160, x: [way * 300, 0], alpha: [0, 1], ease: 'cubicOut' },
                    { of: 'icon_hero', at: 20, ms: 220, x: [way * 220, 0], alpha: [0, 1], ease: 'quintOut' },
                    { of: 'icon_hero', at: 240, ms: 760, x: [0, -way * 14], ease: 'linear' },
                    { of: 'icon_name', at: 90, ms: 170, scale: [2.2, 1], alpha: [0, 1], ease: 'cubicOut' },
                    { of: 'shine', at: 200, ms: 380, x: [-way * 40, -way * 330], alpha: [0.9, 0] },
                ],
            }}
        >
            <image name="back" src={isLeft ? 'ui://战斗/横幅_左' : 'ui://战斗/横幅_右'} at={[0, 44]} w={420} h={92} />
            <image name="shine" src="ui://公用0组件/光条" at={[isLeft ? 60 : 288, 78]} w={72} h={16} alpha={0} />
            <loader name="icon_hero" at={[isLeft ? 4 : 270, 0]} w={146} h={136} fit="inside" />
            <loader name="icon_name" at={[isLeft ? 150 : 30, 58]} w={240} h={64} fit="inside" pivot={[0.5, 0.5]} />
        </com>
    );
}
