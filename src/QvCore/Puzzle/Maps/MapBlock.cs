using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.Maps;

/// <summary>One cell of a map, or one block that waits to enter. The first fill gives an empty cell a random colour.</summary>
public sealed record MapBlock
{
    public BlockType Type { get; init; }

    public BlockTypeExt ExtType { get; init; } = BlockTypeExt.Normal;

    public BlockCoveredType coveredType { get; init; }

    /// <summary>The neighbours whose end damages a box.</summary>
    public BlockDamagedByAroundType dmgType { get; init; }

    public int X { get; init; }

    public int Y { get; init; }

    public int HP { get; init; } = 1;

    /// <summary>The hit points of the cover.</summary>
    public int PropHP { get; init; }

    /// <summary>The second gimmick value: the quarter turns of a rotating cannon.</summary>
    public int Value02 { get; init; }

    public bool IsHpIncreseType => BlockKinds.Of(ExtType).IsSturdy;

    public bool HasCoveredType => QV3MBlockUtil.IsCoveredType(coveredType);

    public bool IsHpIncreaseCoveredType => coveredType is BlockCoveredType.SpiderWeb or BlockCoveredType.Chain;
}
