// A hero's way to the next level. Light runs along what he has.
export default (
    <bar w={420} h={34} bg="track" value={60}>
        <use of="ui://英雄新/进度条_经验_条" name="bar" left={4} right={4} top={4} bottom={4} />
    </bar>
);
