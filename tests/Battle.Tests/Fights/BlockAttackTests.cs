using Game.Battle.Skills;
using Info = QvCore.Puzzle.QVMessagePack.QVMsgBlockDestroyInfoList.BlockDestroyInfo;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Battle.Tests.Fights;

/// <summary>Which blocks strike when they leave the board, and how.</summary>
public sealed class BlockAttackTests
{
    /// <summary>
    /// Blocks as "column row kind reason match", in a match of a square when they have a number. The blows follow as "kind column row share", where four in a
    /// square bring their own share over the factor 2.
    /// </summary>
    [Theory]
    [InlineData("2 1 Normal NormalMatch, 1 0 Normal NormalMatch, 0 1 Normal NormalMatch", "Normal 1 0, Normal 0 1, Normal 2 1")]
    [InlineData("0 0 Normal Horizontal, 1 0 Horizontal Horizontal, 2 0 Reinforced Horizontal", "Normal 2 0 0.3")]
    [InlineData("0 0 DevilArrow Execute, 1 0 ColorBomb Execute, 2 0 Missile MissileBlockItSelf", "Missile 2 0")]
    [InlineData("0 0 Normal MissileMissleMergedBlock", "Missile 0 0, Missile 0 0")]
    [InlineData("0 0 Missile MergedMissileNotCreateAttack", "")]
    [InlineData("0 0 ButterFly ReachedYZero, 1 0 Egg ReachedYZero, 2 0 Normal ReachedYZero", "ButterflyHeal 0 0, EggHeal 1 0")]    // nobody loses his blow to the odd one
    [InlineData("0 0 Normal NormalMatch 1, 1 0 Reinforced NormalMatch 1, 0 1 Normal NormalMatch 1, 1 1 Missile NormalMatch 1", "Line2x2 0 0 0.15, Missile 1 1")]
    [InlineData("0 0 Normal NormalMatch 1, 1 0 Normal NormalMatch 1, 0 1 Normal NormalMatch 1, 1 1 Normal NormalMatch 2", "Normal 0 0, Normal 1 0, Normal 0 1, Normal 1 1")]
    [InlineData(
        "0 0 Normal NormalMatch 1, 1 0 Normal NormalMatch 1, 2 0 Normal NormalMatch 1, 0 1 Normal NormalMatch 1, 1 1 Normal NormalMatch 1, 2 1 Normal NormalMatch 1",
        "Line2x2 0 0, Normal 2 0, Normal 2 1")]
    public void Blocks_strike_as(string blocks, string blows)
    {
        var struck = QFBlockAttackProcess.Merge([.. blocks.Split(", ").Select(Destroy)], bigBlockFactor: 2);
        Assert.Equal(blows, string.Join(", ", struck.Select(static blow =>
            $"{blow.DamageType} {blow.CoordX} {blow.CoordY}{(blow.ReinforceVal > 0 ? $" {blow.ReinforceVal:0.##}" : "")}")));
    }

    private static Info Destroy(string text)
    {
        string[] words = text.Split(' ');
        var block = new QV3MBlock();
        block.SetBlockInfo(BlockType.Red, Enum.Parse<BlockTypeExt>(words[2]), BlockCoveredType.None, 1, 0);
        block.SetCoord(int.Parse(words[0]), int.Parse(words[1]));
        if (words[2] == "Reinforced") block.InitGimmickValue02(30);
        var match = new QV3MBlockExtInfo { MatchedLogic = words.Length > 4 ? QVBlockMatchType.Line2x2 : QVBlockMatchType.Line3, MatchedId = int.Parse(words.ElementAtOrDefault(4) ?? "0") };
        return new Info(block, match, Enum.Parse<EBlockDestroyReason>(words[3]), 0);
    }
}
