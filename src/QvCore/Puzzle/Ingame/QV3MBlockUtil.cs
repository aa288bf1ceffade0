/*
 * Answers questions about a block from its kind, extension and cover, and keeps no state of its
 * own. Kinds and covers are tested by comparing enum values, partly as ranges, so those answers
 * depend on the order of the enum members. Traits, turns and hit points of an extension are looked
 * up through BlockKinds.Of, which makes that table the place to change them. Two helpers work on
 * lists of blocks: one walks the board to collect a run, the other joins lists without repeats.
 */
namespace QvCore.Puzzle.Ingame;

/// <summary>How every kind, extension and cover behaves. What an extension does stands in <see cref="BlockKinds"/>.</summary>
public static class QV3MBlockUtil
{
    /// <summary>The kinds between the two fall brackets.</summary>
    public static bool IsFallKind(BlockType type) => type is > BlockType.FallBlockStart and < BlockType.FallBlockEnd;

    /// <summary>
    /// Gold and ItemBox match like the colours, but IsMatchBlockButNotMakeSpecialBlockType singles
    /// them out, since their matches make no special block.
    /// </summary>
    public static bool IsMatchBlockType(BlockType type) => type is (>= BlockType.Red and <= BlockType.Blue) or BlockType.Gold or BlockType.ItemBox;

    public static bool IsMatchExtType(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.Matches);

    public static bool IsMatchBlockButNotMakeSpecialBlockType(BlockType type) => type is BlockType.Gold or BlockType.ItemBox;

    public static bool IsColorBlockType(BlockType type) => type is >= BlockType.Red and <= BlockType.Blue;

    public static bool IsHaveBlockColor(BlockType type) => IsColorBlockType(type);

    public static bool IsMergeableType(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.Merges);

    /// <summary>The specials that a tap fires.</summary>
    public static bool IsSelectActiveType(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.FiresOnTap);

    /// <summary>
    /// All three conditions must hold: a web or chain keeps even a block of a falling kind in place
    /// until the cover is gone.
    /// </summary>
    public static bool IsFallBlockType(BlockType type, BlockTypeExt ext, BlockCoveredType covered) =>
        IsFallKind(type) && !BlockKinds.Of(ext).Has(BlockTraits.StandsStill) && !IsHpCoveredType(covered);

    public static bool IsHpBlockType(BlockTypeExt ext) => !BlockKinds.Of(ext).Has(BlockTraits.Unbreakable);

    /// <summary>
    /// An inclusive range, so an enum member added between SpiderWeb and ChainUnbroken would count
    /// as a cover with hit points and stop its block from falling.
    /// </summary>
    public static bool IsHpCoveredType(BlockCoveredType covered) => covered is >= BlockCoveredType.SpiderWeb and <= BlockCoveredType.ChainUnbroken;

    public static bool IsCoveredType(BlockCoveredType covered) => covered is not (BlockCoveredType.None or BlockCoveredType.MaxCount);

    /// <summary>
    /// Differs from IsCoveredType in one value: MaxCount is a prop here but no cover there.
    /// </summary>
    public static bool IsPropType(BlockCoveredType covered) => covered != BlockCoveredType.None;

    public static bool IsUnbreakableCoveredType(BlockCoveredType covered) => covered == BlockCoveredType.ChainUnbroken;

    public static bool Is_SwapExcutableBlock(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.FiresOnSwap);

    public static bool IsIncreaseValue2OnDestroyType(BlockTypeExt ext) => IsRotateType(ext);

    public static bool IsIncreaseValue2AroundBlockMatch(BlockTypeExt ext) => IsRotateType(ext);

    public static bool IsRotateType(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.Rotates);

    /// <summary>
    /// The web spreads whatever block lies under it; otherwise the extension decides.
    /// </summary>
    public static bool IsReplicatingBlock(BlockTypeExt ext, BlockCoveredType covered) =>
        covered == BlockCoveredType.SpiderWeb || BlockKinds.Of(ext).Has(BlockTraits.Spreads);

    public static bool IsCreateTurnNotDecreaseTurnBlock(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.SkipsFirstTurn);

    public static bool IsTopReachedDestroyBlock(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.LeavesAtTop);

    public static bool IsDestroyCreateSpecialBlock(BlockTypeExt ext) => BlockKinds.Of(ext).Has(BlockTraits.LeavesSpecial);

    /// <summary>Whether the first pair equals the second in either order.</summary>
    public static bool IsExactlyBlockExtType(BlockTypeExt a1, BlockTypeExt a2, BlockTypeExt b1, BlockTypeExt b2) =>
        (a1 == b1 && a2 == b2) || (a1 == b2 && a2 == b1);

    public static int GetDefaultTurnValue(BlockTypeExt ext) => BlockKinds.Of(ext).Turns;

    public static int GetMaxHpValueBlock(BlockTypeExt ext) => BlockKinds.Of(ext).MaxHp;

    /// <summary>
    /// ChainUnbroken gets 1 although IsUnbreakableCoveredType holds for it; a cover that is not
    /// listed gets 0.
    /// </summary>
    public static int GetMaxHPPropertyBlock(BlockCoveredType covered) => covered switch
    {
        BlockCoveredType.SpiderWeb or BlockCoveredType.Chain => 2,
        BlockCoveredType.ChainUnbroken => 1,
        _ => 0,
    };

    /// <summary>Whether the block shows an animation when it executes; a rotating cannon does so in two of its four directions.</summary>
    public static bool NeedAnimationPlay(BlockTypeExt ext, int value) =>
        BlockKinds.Of(ext).Has(BlockTraits.Strikes) && (!IsRotateType(ext) || value % 4 is 0 or 2);

    /// <summary>Appends the unbroken run of blocks of one kind that starts at (x, y) and goes in one direction.</summary>
    public static void RecursiveAddSameBlockType(QV3MBoard? board, int x, int y, int addX, int addY, BlockType type, List<QV3MBlock> list)
    {
        if (board == null) return;

        // The walk ends at the border, where GetBlock returns null. At least one of addX and addY
        // must be non-zero, or the same block is added without end. From (2, 5) with step (1, 0)
        // it visits (2, 5), (3, 5), (4, 5) and so on.
        for (QV3MBlock? block = board.GetBlock(x, y); block != null; block = board.GetBlock(x += addX, y += addY))
        {
            // Returning instead of skipping keeps the run unbroken. The starting block is tested
            // too, so a mismatch there adds nothing.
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
            // The check also sees blocks added by this loop, so repeats within src are dropped:
            // [A, B] joined with [B, C, C] gives [A, B, C].
            if (!dst.Contains(block)) dst.Add(block);
        }
    }
}
