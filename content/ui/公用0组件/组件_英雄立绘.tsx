// The large picture of a hero. Of those who blink the second loader holds the closed eyes, which code draws into it.
export default (
    <com w={600} h={720}>
        <loader name="sign" left={0} right={0} top={0} bottom={0} />
        <loader name="icon" left={0} right={0} top={0} bottom={0} />
        <loader name="closed_eyes" hidden left={0} right={0} top={270} h={90} />
    </com>
);
