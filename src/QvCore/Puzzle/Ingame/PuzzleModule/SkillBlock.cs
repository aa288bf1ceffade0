namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>What a skill makes of a block. What the three values mean is up to the extension; the first one counts turns.</summary>
public sealed record SkillBlock(BlockType BlockType, BlockTypeExt BlockTypeExt)
{
    public int Hp { get; init; } = 1;

    public int Value01 { get; init; }

    public int Value02 { get; init; }

    public int Value03 { get; init; }
}
