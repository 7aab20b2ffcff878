import { SMALL, Slot } from './_slot';

const STARS = [1, 2, 3, 4, 5];

// A piece of equipment, with its stars in the upper corner.
export default (
    <Slot w={SMALL} pages={{ 星级: ['0', ...STARS.map(String)] }}>
        {STARS.map((star) => (
            <image
                src="ui://公用0组件/星_金"
                at={[5 + (star - 1) * 15, 4]}
                w={18}
                h={18}
                when={`星级=${STARS.slice(star - 1).join('|')}`}
            />
        ))}
    </Slot>
);
