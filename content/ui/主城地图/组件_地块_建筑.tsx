import { building } from './_place';

/** A building on its lot. Its neighbours may help it to earn more. */
export default (
    <com w={0} h={0} pages={{ 激活羁绊: ['否', '是'] }}>
        <use of="ui://主城地图/组件_建筑" name="建筑" at={building.at} w={building.w} h={building.h} />
        <image
            src="icon:linked-rings"
            tint="green"
            at={[-150, 24]}
            w={32}
            h={32}
            alpha={0.75}
            when="激活羁绊=是"
            keep
        />
        <box name="bankHead" at={[0, -185]} w={0} h={0} />
    </com>
);
