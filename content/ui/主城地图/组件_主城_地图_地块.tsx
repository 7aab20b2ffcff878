import { HEIGHT, lots, WIDTH } from '#content/map/mainCity';
import { spot } from './_place';

const EARNING = 9;

/** The lots whose buildings earn gold, and the place of the research institute. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        {[...lots].slice(0, EARNING).map(([name, at]) => (
            <use of="ui://主城地图/组件_地块" name={name} at={spot(at)} />
        ))}
        <box name="lot15" at={spot(lots.get('lot15')!)} w={0} h={0} />
    </com>
);
