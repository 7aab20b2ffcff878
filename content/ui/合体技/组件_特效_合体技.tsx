/** Two heroes use a skill together: the field darkens, they come in from both sides, and its name strikes between them. */
export default (
    <com
        w={750}
        h={1334}
        motions={{
            t0: [
                // The fires on the field still shine through.
                { of: 'bg', at: 0, ms: 180, alpha: [0, 0.62] },
                { of: 'bg', at: 1250, ms: 250, alpha: [0.62, 0] },
                { of: '光带', at: 60, ms: 220, scale: [1.7, 1], alpha: [0, 1], ease: 'quintOut' },
                { of: '光带', at: 1260, ms: 220, scale: [1, 1.3], alpha: [1, 0] },
                { of: '组件_左英雄', at: 120, ms: 260, x: [-420, 0], alpha: [0, 1], ease: 'quintOut' },
                { of: '组件_左英雄', at: 380, ms: 880, x: [0, 22] },
                { of: '组件_左英雄', at: 1260, ms: 200, x: [22, -300], alpha: [1, 0] },
                { of: '组件_右英雄', at: 160, ms: 260, x: [420, 0], alpha: [0, 1], ease: 'quintOut' },
                { of: '组件_右英雄', at: 420, ms: 840, x: [0, -22] },
                { of: '组件_右英雄', at: 1260, ms: 200, x: [-22, 300], alpha: [1, 0] },
                { of: 'icon_name', at: 430, ms: 190, scale: [3.4, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'icon_name', at: 620, ms: 640, scale: [1, 1.08] },
                { of: 'icon_name', at: 1280, ms: 180, alpha: [1, 0] },
            ],
        }}
    >
        <image name="bg" src="ui://公用皮肤/shade" left={0} right={0} top={0} bottom={0} alpha={0} />
        <column left={0} right={0} top={0} bottom={74} justify="center">
            <image name="光带" src="ui://合体技/光带" self="stretch" h={420} pivot={[0.5, 0.5]} alpha={0} />
        </column>
        <column left={0} right={0} top={0} bottom={0} align="center" justify="center">
            <box w={750} h={1334}>
                <use of="ui://合体技/组件_半身" name="组件_左英雄" at={[10, 500]} alpha={0} />
                <use of="ui://合体技/组件_半身" name="组件_右英雄" at={[440, 430]} alpha={0} />
                <loader name="icon_name" at={[135, 690]} w={480} h={120} fit="inside" pivot={[0.5, 0.5]} alpha={0} />
            </box>
        </column>
    </com>
);
