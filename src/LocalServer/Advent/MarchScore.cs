using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace LocalServer.Advent;

/// <summary>The points for a beaten boss, in the parts that the score board shows. The difficulty weighs most; combos and healing only break ties.</summary>
internal sealed record MarchScore(long Difficulty, long Turns, long Attacks, long Combos, long Restore)
{
    public long Total => Difficulty + Turns + Attacks + Combos + Restore;

    public static MarchScore Of(ConstantRepository constants, int monsterLevel, int turns, int attacks, long combos, long restored)
    {
        int mostBonus = constants.GetInt(ConstantKeys.AdventMostBonusPoints);
        return new MarchScore(
            monsterLevel * constants.GetInt(ConstantKeys.AdventPointsPerLevel),
            Math.Max(0, constants.GetInt(ConstantKeys.AdventParTurns) - turns) * constants.GetInt(ConstantKeys.AdventPointsPerTurn),
            Math.Max(0, constants.GetInt(ConstantKeys.AdventParAttacks) - attacks) * constants.GetInt(ConstantKeys.AdventPointsPerAttack),
            Math.Min(mostBonus, combos * constants.GetInt(ConstantKeys.AdventPointsPerCombo)),
            Math.Min(mostBonus, restored / constants.GetInt(ConstantKeys.AdventRestorePerPoint)));
    }
}
