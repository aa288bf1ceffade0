using QvCore.Puzzle.Common;
using QvEngine;
using BlockDestroyInfo = QvCore.Puzzle.QVMessagePack.QVMsgBlockDestroyInfoList.BlockDestroyInfo;

namespace Game.Battle.Skills;

/// <summary>Which of the blocks that went in one step strike, and how.</summary>
public static class QFBlockAttackProcess
{
    /// <param name="bigBlockFactor">How much harder than a block a square of four strikes. It is taken off the reinforcement that its blocks bring.</param>
    /// <returns>The attacks row by row from the top, each row from the left.</returns>
    public static List<QFBlockDestroyProcess> Merge(IReadOnlyList<BlockDestroyInfo> infos, float bigBlockFactor)
    {
        List<BlockDestroyInfo> squares = [.. infos.Where(static info => info.MatchedLogic == QVBlockMatchType.Line2x2)];
        List<QFBlockDestroyProcess> result = [];
        while (FindSquare(squares) is { } square)
        {
            result.Add(new QFBlockDestroyProcess(BlockCategory.Line2x2, square[0]) { ReinforceVal = square.Sum(IngameUtil.GetReinforceValue) / bigBlockFactor });
            foreach (var info in square)
            {
                if (info.BlockExtType == BlockTypeExt.Missile) result.Add(new QFBlockDestroyProcess(GetDamageType(info.BlockExtType, info.DestroyReason), info));
                squares.Remove(info);
            }
        }

        foreach (var info in squares.Concat(infos.Where(static info => info.MatchedLogic != QVBlockMatchType.Line2x2)))
        {
            if (!IsBlockAttackProcessDestroyedBlock(info)) continue;
            if (info is { DestroyReason: EBlockDestroyReason.ReachedYZero, BlockExtType: not (BlockTypeExt.ButterFly or BlockTypeExt.Egg) })
            {
                // The others of this step must strike all the same.
                Log.Error($"not implemented {info.DestroyReason} {info.BlockExtType}");
                continue;
            }

            var attack = new QFBlockDestroyProcess(GetDamageType(info.BlockExtType, info.DestroyReason), info);
            result.Add(attack);

            // Two missiles were merged in it.
            if (info.DestroyReason == EBlockDestroyReason.MissileMissleMergedBlock) result.Add(attack);
        }

        return [.. result.OrderBy(static attack => attack.CoordY).ThenBy(static attack => attack.CoordX)];
    }

    /// <summary>Four blocks of one match that stand in a square, the upper left one first.</summary>
    private static BlockDestroyInfo[]? FindSquare(List<BlockDestroyInfo> infos)
    {
        foreach (var corner in infos)
        {
            if (Find(1, 0) is { } right && Find(0, 1) is { } below && Find(1, 1) is { } across) return [corner, right, below, across];

            BlockDestroyInfo? Find(int x, int y) =>
                infos.Find(info => info.CoordX == corner.CoordX + x && info.CoordY == corner.CoordY + y && info.MatchedId == corner.MatchedId);
        }

        return null;
    }

    /// <summary>Stripes strike as a whole, and so do the blocks that they take along.</summary>
    private static bool IsBlockAttackProcessDestroyedBlock(BlockDestroyInfo info) => info.BlockType is >= BlockType.Red and <= BlockType.Blue
        && info.DestroyReason != EBlockDestroyReason.MergedMissileNotCreateAttack
        && info.BlockExtType switch
        {
            BlockTypeExt.Normal => info.DestroyReason is not (EBlockDestroyReason.Horizontal or EBlockDestroyReason.Vertical
                or EBlockDestroyReason.Stripe_Horizontal_Vertical or EBlockDestroyReason.BigStripe_ColorGem),
            BlockTypeExt.Horizontal or BlockTypeExt.Vertical or BlockTypeExt.VenakaHorizontal or BlockTypeExt.VenakaVertical or BlockTypeExt.DevilArrow => false,
            BlockTypeExt.ColorBomb => info.CurrRemainTurn > 0,
            _ => true,
        };

    private static BlockCategory GetDamageType(BlockTypeExt extType, EBlockDestroyReason reason) => (reason, extType) switch
    {
        (EBlockDestroyReason.MissileBlockItSelf or EBlockDestroyReason.MissileMissleMergedBlock or EBlockDestroyReason.ColorGemMissileMergedBlock, _) =>
            BlockCategory.Missile,
        (EBlockDestroyReason.ReachedYZero, BlockTypeExt.ButterFly) => BlockCategory.ButterflyHeal,
        (EBlockDestroyReason.ReachedYZero, BlockTypeExt.Egg) => BlockCategory.EggHeal,
        (_, BlockTypeExt.Missile) => BlockCategory.Missile,
        _ => BlockCategory.Normal,
    };
}
