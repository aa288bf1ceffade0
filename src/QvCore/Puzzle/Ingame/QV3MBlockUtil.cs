namespace QvCore.Puzzle.Ingame;

/// <summary>How every kind, extension and cover behaves.</summary>
public static class QV3MBlockUtil
{
    /// <summary>The kinds between the two fall brackets.</summary>
    public static bool IsFallKind(BlockType type) => type is > BlockType.FallBlockStart and < BlockType.FallBlockEnd;

    public static bool IsMatchBlockType(BlockType type) => type is (>= BlockType.Red and <= BlockType.Blue) or BlockType.Gold or BlockType.ItemBox;

    public static bool IsMatchExtType(BlockTypeExt ext) =>
        ext is (>= BlockTypeExt.Normal and <= BlockTypeExt.ColorBerry) or BlockTypeExt.Reinforced
            or BlockTypeExt.SongPyeon or BlockTypeExt.Pumpkin
            or (>= BlockTypeExt.Egg and <= BlockTypeExt.Soldier)
            or (>= BlockTypeExt.Bag and <= BlockTypeExt.VenakaHorizontal);

    public static bool IsMatchBlockButNotMakeSpecialBlockType(BlockType type) => type is BlockType.Gold or BlockType.ItemBox;

    public static bool IsColorBlockType(BlockType type) => type is >= BlockType.Red and <= BlockType.Blue;

    public static bool IsHaveBlockColor(BlockType type) => IsColorBlockType(type);

    public static bool IsMergeableType(BlockTypeExt ext) => ext is >= BlockTypeExt.Horizontal and <= BlockTypeExt.Missile;

    /// <summary>The specials that a tap fires.</summary>
    public static bool IsSelectActiveType(BlockTypeExt ext) =>
        IsMergeableType(ext) || ext is BlockTypeExt.VenakaVertical or BlockTypeExt.VenakaHorizontal;

    public static bool IsFallBlockType(BlockType type, BlockTypeExt ext, BlockCoveredType covered) =>
        IsFallKind(type) && ext is not (BlockTypeExt.Box or BlockTypeExt.Swamp) && !IsHpCoveredType(covered);

    public static bool IsHpBlockType(BlockTypeExt ext) =>
        ext is not ((>= BlockTypeExt.Special_Cannon and <= BlockTypeExt.RotatingCanon)
            or BlockTypeExt.Special_EnhancedGatling or BlockTypeExt.Special_OldCannon or BlockTypeExt.Special_SnowGatling);

    public static bool IsHpCoveredType(BlockCoveredType covered) => covered is >= BlockCoveredType.SpiderWeb and <= BlockCoveredType.ChainUnbroken;

    public static bool IsCoveredType(BlockCoveredType covered) => covered is not (BlockCoveredType.None or BlockCoveredType.MaxCount);

    public static bool IsPropType(BlockCoveredType covered) => covered != BlockCoveredType.None;

    public static bool IsUnbreakableCoveredType(BlockCoveredType covered) => covered == BlockCoveredType.ChainUnbroken;

    public static bool Is_SwapExcutableBlock(BlockTypeExt ext) => ext is BlockTypeExt.Horizontal or BlockTypeExt.Vertical or BlockTypeExt.Missile;

    public static bool IsIncreaseValue2OnDestroyType(BlockTypeExt ext) => IsRotateType(ext);

    public static bool IsIncreaseValue2AroundBlockMatch(BlockTypeExt ext) => IsRotateType(ext);

    public static bool IsRotateType(BlockTypeExt ext) => ext == BlockTypeExt.RotatingCanon;

    public static bool IsReplicatingBlock(BlockTypeExt ext, BlockCoveredType covered) =>
        covered == BlockCoveredType.SpiderWeb || ext == BlockTypeExt.Swamp;

    public static bool IsCreateTurnNotDecreaseTurnBlock(BlockTypeExt ext) => ext is >= BlockTypeExt.ColorBomb and <= BlockTypeExt.ColorBerry;

    public static bool IsTopReachedDestroyBlock(BlockTypeExt ext) => ext is BlockTypeExt.ButterFly or BlockTypeExt.Egg;

    public static bool IsDestroyCreateSpecialBlock(BlockTypeExt ext) => ext is BlockTypeExt.Oak or BlockTypeExt.Bag;

    /// <summary>Whether the first pair equals the second in either order.</summary>
    public static bool IsExactlyBlockExtType(BlockTypeExt a1, BlockTypeExt a2, BlockTypeExt b1, BlockTypeExt b2) =>
        (a1 == b1 && a2 == b2) || (a1 == b2 && a2 == b1);

    public static int GetDefaultTurnValue(BlockTypeExt ext) => ext switch
    {
        BlockTypeExt.ColorBomb or BlockTypeExt.ColorClown or BlockTypeExt.ColorBerry => 3,
        BlockTypeExt.EnemyCanon or BlockTypeExt.Special_EnhancedGatling => 4,
        _ => 0,
    };

    public static int GetMaxHpValueBlock(BlockTypeExt ext) => ext switch
    {
        BlockTypeExt.None or >= BlockTypeExt.Random01 => 0,
        BlockTypeExt.Stone => 3,
        BlockTypeExt.Box => 5,
        BlockTypeExt.Oak or BlockTypeExt.Swamp => 2,
        _ => 1,
    };

    public static int GetMaxHPPropertyBlock(BlockCoveredType covered) => covered switch
    {
        BlockCoveredType.SpiderWeb or BlockCoveredType.Chain => 2,
        BlockCoveredType.ChainUnbroken => 1,
        _ => 0,
    };

    /// <summary>Whether the block shows an animation when it executes; a rotating cannon does so in two of its four directions.</summary>
    public static bool NeedAnimationPlay(BlockTypeExt ext, int value) => ext switch
    {
        BlockTypeExt.RotatingCanon => value % 4 is 0 or 2,
        BlockTypeExt.Witch or BlockTypeExt.Soldier => true,
        _ => !IsHpBlockType(ext),
    };

    /// <summary>Appends the unbroken run of blocks of one kind that starts at (x, y) and goes in one direction.</summary>
    public static void RecursiveAddSameBlockType(QV3MBoard? board, int x, int y, int addX, int addY, BlockType type, List<QV3MBlock> list)
    {
        if (board == null) return;

        for (QV3MBlock? block = board.GetBlock(x, y); block != null; block = board.GetBlock(x += addX, y += addY))
        {
            if (block.GetBlockType() != type || !block.IsPossibleMatchBlock() || !block.IsMatchExtType()) return;

            list.Add(block);
        }
    }

    /// <summary>Appends the blocks that are not in the list yet.</summary>
    public static void AddRangeBlockList(List<QV3MBlock>? dst, List<QV3MBlock>? src)
    {
        if (dst == null || src == null) return;

        foreach (QV3MBlock block in src)
        {
            if (!dst.Contains(block)) dst.Add(block);
        }
    }
}
