/*
 * Answers yes-or-no questions about one block from its current fields and changes nothing, so an
 * answer holds only until the block changes. Most of the knowledge about kinds sits in
 * `QV3MBlockUtil` and in the traits of `BlockKinds`; the tests here add the cover, the marks and
 * the hit points. Some look at the cover and others at the extension alone, so two tests that
 * sound alike can differ on the same block.
 */
namespace QvCore.Puzzle.Ingame;

/// <summary>What the block can do, by its kind, extension, cover and marks. The tests on bare values are in <see cref="QV3MBlockUtil"/>.</summary>
public sealed partial class QV3MBlock
{
    /// <summary>
    /// The `or` belongs to the pattern, so all three conditions must hold: a falling kind, one of
    /// the two plain extensions, and no cover.
    /// </summary>
    public bool IsNormalBlock() =>
        QV3MBlockUtil.IsFallKind(_type) && _typeExt is BlockTypeExt.None or BlockTypeExt.Normal && !IsCoveredBlock();

    /// <summary>
    /// `ClearMovePath` takes the shuffle mark away, so the answer is then false until the mark is
    /// set again.
    /// </summary>
    public bool IsPossibleShuffleBlock() => _shuffle && IsNormalBlock();

    public bool IsFallBlock() => QV3MBlockUtil.IsFallBlockType(_type, _typeExt, _coveredType);

    /// <summary>
    /// An empty position counts too, so a block can be swapped into a gap.
    /// </summary>
    public bool IsPossibleSwapBlock() => !_ignoreMatchBlock && (_type == BlockType.Empty || IsFallBlock());

    /// <summary>The extension is not looked at; <see cref="IsMatchExtType"/> asks for it.</summary>
    public bool IsPossibleMatchBlock() => !_ignoreProcessBlock && !_ignoreMatchBlock && QV3MBlockUtil.IsMatchBlockType(_type);

    public bool IsMatchExtType() => QV3MBlockUtil.IsMatchExtType(_typeExt);

    public bool IsHaveBlockColor() => QV3MBlockUtil.IsHaveBlockColor(_type);

    public bool IsCoveredBlock() => _coveredType != BlockCoveredType.None;

    public bool IsUnBreakableCoveredTypeBlock() => QV3MBlockUtil.IsUnbreakableCoveredType(_coveredType);

    public bool IsHpBlock() => QV3MBlockUtil.IsHpBlockType(_typeExt);

    public bool IsPossibleDamageBySpecialBlockEffects() => QV3MBlockUtil.IsHpBlockType(_typeExt);

    /// <summary>
    /// Tells what the extension can do, not whether its turns have run out: the counter is not
    /// read.
    /// </summary>
    public bool IsZeroTurnProcessBlock() => BlockKinds.Of(_typeExt).Has(BlockTraits.Strikes);

    public bool IsInstallTurnProcessBlock() => BlockKinds.Of(_typeExt).Has(BlockTraits.StrikesWhenPlaced);

    public bool IsUseTurnBlock() => BlockKinds.Of(_typeExt).Has(BlockTraits.UsesTurns);

    public bool IsDestroyByTurnBlock() => BlockKinds.Of(_typeExt).Has(BlockTraits.EndsByTurns);

    public bool IsCreateTurnNotDecreaseTurnBlock() => QV3MBlockUtil.IsCreateTurnNotDecreaseTurnBlock(_typeExt);

    public bool IsIncreaseValue2OnDamage() => QV3MBlockUtil.IsIncreaseValue2OnDestroyType(_typeExt);

    public bool IsIncreaseValue2AroundBlockMatch() => QV3MBlockUtil.IsIncreaseValue2AroundBlockMatch(_typeExt);

    /// <summary>Whether a destroyed neighbour of the given kind damages this block.</summary>
    public bool IsPossibleDamageByArroundBlockDestroyed(BlockType destroyedKind)
    {
        // The cover is asked first: one that `IsHpCoveredType` names keeps the damage from the
        // block beneath.
        if (!IsHpBlock() || QV3MBlockUtil.IsHpCoveredType(_coveredType) || !BlockKinds.Of(_typeExt).Has(BlockTraits.BreaksBesideMatch)) return false;
        // Only a box is choosy about the colour beside it.
        if (_typeExt != BlockTypeExt.Box) return true;

        // A box set to `ColorRed` takes damage from a destroyed red block and none from a blue
        // one. A setting without a case here takes none at all.
        return _dmgType switch
        {
            BlockDamagedByAroundType.AnyBlock => true,
            BlockDamagedByAroundType.ColorRed => destroyedKind == BlockType.Red,
            BlockDamagedByAroundType.ColorGreen => destroyedKind == BlockType.Green,
            BlockDamagedByAroundType.ColorBlue => destroyedKind == BlockType.Blue,
            BlockDamagedByAroundType.ColorPurple => destroyedKind == BlockType.Purple,
            BlockDamagedByAroundType.ColorYellow => destroyedKind == BlockType.Yellow,
            _ => false,
        };
    }

    /// <summary>
    /// The cover does not count here, so a covered special block passes although
    /// `IsPossibleSelectActiveBlock` refuses it.
    /// </summary>
    public bool IsDestroyPossibleSpecialBlock() => QV3MBlockUtil.IsFallKind(_type) && QV3MBlockUtil.IsSelectActiveType(_typeExt);

    /// <summary>
    /// True only on the last hit point: a block with 2 left fails, with 1 it passes.
    /// </summary>
    public bool IsDestroyCreateSpecialBlock() =>
        QV3MBlockUtil.IsFallKind(_type) && CurrHp <= 1 && QV3MBlockUtil.IsDestroyCreateSpecialBlock(_typeExt);

    /// <summary>
    /// The range depends on the order of `BlockType`, so a kind inserted between `Red` and `Random`
    /// becomes a target as well.
    /// </summary>
    public bool IsRuplicatePossibleTargetBlock() =>
        _type is >= BlockType.Red and <= BlockType.Random && IsHpBlock() && _typeExt != BlockTypeExt.Swamp && !IsCoveredBlock();

    public bool IsReplicatingBlock() => QV3MBlockUtil.IsReplicatingBlock(_typeExt, _coveredType);

    /// <summary>Whether a tap fires the block.</summary>
    public bool IsPossibleSelectActiveBlock() => !IsCoveredBlock() && QV3MBlockUtil.IsSelectActiveType(_typeExt);

    /// <summary>Whether the block leaves the board when it stands in the top row. An unbreakable chain holds it there.</summary>
    public bool IsTopReachedDestroyPossibleBlock() => QV3MBlockUtil.IsTopReachedDestroyBlock(_typeExt) && !IsUnBreakableCoveredTypeBlock();

    public bool IsMergeableBlock() => !IsCoveredBlock() && QV3MBlockUtil.IsMergeableType(_typeExt);
}
