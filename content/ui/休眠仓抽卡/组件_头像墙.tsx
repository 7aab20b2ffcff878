import { HEIGHT, places, WIDTH } from './_wall';

// All who may step out.
export default (
    <com w={WIDTH} h={HEIGHT}>
        {places.map(({ at }, place) => (
            <use of="ui://休眠仓抽卡/组件_头像墙_格" name={`n${place}`} at={at} />
        ))}
    </com>
);
