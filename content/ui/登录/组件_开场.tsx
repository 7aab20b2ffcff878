import type { Step } from '#platform/ui/packed';

/** Milliseconds that a picture stays, and in which it makes room for the next. */
const STAY = 5200;
const FADE = 900;

/** Each moves a little while it can be seen. */
const shots = [
    { picture: '画面_城市', text: '那天晚上，灯是从港口开始灭的。', scale: [1, 1.05] },
    { picture: '画面_断电', text: '等它们全灭了，街上只剩两种人：\n跑得动的，和不用跑的。', scale: [1.05, 1.1] },
    { picture: '画面_荒野', text: '走了七年，没人再问还要走多久。', scale: [1.14, 1.02] },
    { picture: '画面_归途', text: '然后有人看见了光。', scale: [1, 1.16] },
    { picture: '画面_城墙', text: '城里有墙，有热汤，\n就是没有市长。', scale: [1.2, 1.02] },
] satisfies { picture: string; text: string; scale: [number, number] }[];

const END = shots.length * STAY;

const motion = [
    ...shots.flatMap(({ picture, scale }, i): Step[] => [
        { of: picture, at: i * STAY, ms: FADE, alpha: [0, 1] },
        { of: picture, at: i * STAY, ms: STAY + FADE, scale, ease: 'linear' },
        { of: `字幕_${i}`, at: i * STAY + 700, ms: 500, alpha: [0, 1], y: [16, 0], ease: 'quadOut' },
        { of: `字幕_${i}`, at: (i + 1) * STAY - 300, ms: 400, alpha: [1, 0] },
    ]),
    { of: '画面_尸群', at: 2 * STAY, ms: FADE, alpha: [0, 1] },
    { of: '画面_尸群', at: 2 * STAY, ms: STAY + FADE, x: [260, -420], ease: 'linear' },
    { of: '画面_尸群', at: 3 * STAY, ms: FADE, alpha: [1, 0] },
    { of: '幕布', at: END, ms: 1000, alpha: [0, 1] },
    { of: '片名', at: END + 700, ms: 900, alpha: [0, 1], scale: [1.25, 1], ease: 'cubicOut' },
    { of: '片尾', at: END + 1700, ms: 700, alpha: [0, 1] },
    // The words stay for a while.
    { of: '片尾', at: END + 4600, ms: 400, alpha: [1, 0] },
] satisfies Step[];

// How it came to this: a film of five pictures and few words.
export default (
    <com w={750} h={1334} opaque motions={{ t0: motion }}>
        <shape left={0} right={0} top={0} bottom={0} fill={0x05070a} />
        {shots.map(({ picture }) => (
            <loader name={picture} fit="cover" left={0} right={0} top={0} bottom={0} pivot={[0.5, 0.55]} alpha={0} />
        ))}
        <column left={0} right={0} bottom={-40} align="center">
            <loader name="画面_尸群" fit="natural" w={1760} h={900} alpha={0} />
        </column>
        <box bg="fade-bottom" left={0} right={0} bottom={0} h={420} />
        {shots.map(({ text }, i) => (
            <text
                name={`字幕_${i}`}
                fixed
                size={32}
                h={130}
                left={55}
                right={55}
                bottom={150}
                wrap
                align="center"
                alpha={0}
                outline
            >
                {text}
            </text>
        ))}
        <shape name="幕布" left={0} right={0} top={0} bottom={0} fill={0x05070a} alpha={0} />
        <column left={0} right={0} top={0} bottom={0} justify="center" align="center" gap={40}>
            <loader name="片名" fit="inside" w={640} h={250} pivot={[0.5, 0.5]} alpha={0} />
            <text name="片尾" fixed size={32} color="amber" alpha={0} outline>
                今晚，轮到你了。
            </text>
        </column>
    </com>
);
