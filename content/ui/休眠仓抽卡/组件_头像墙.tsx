import { CELL, COLUMNS, COUNT, WIDTH } from './_wall';

// All who may step out.
export default (
    <com w={WIDTH} h={Math.ceil(COUNT / COLUMNS) * CELL}>
        {Array.from({ length: COUNT }, (_, place) => (
            <use
                of="ui://休眠仓抽卡/组件_头像墙_格"
                name={`n${place}`}
                at={[(place % COLUMNS) * CELL + 3, Math.floor(place / COLUMNS) * CELL + 3]}
            />
        ))}
    </com>
);
