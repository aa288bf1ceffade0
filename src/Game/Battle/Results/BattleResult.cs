using Game.Battle.Units;
using QvApiModels.Common;
using QvApiModels.Guild.War;
using QvApiModels.League;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <summary>
/// How a battle has ended, as its mode tells it. What it brought is in the bag already, so a result has only to be shown; whoever shows it leads the
/// player on. Heroes, enemies and statistics are the stage manager's.
/// </summary>
public abstract record BattleResult
{
    /// <summary>A stage of the road, a field or an island was won.</summary>
    /// <param name="LevelBefore">The player's level before the rewards, with the way to the next one as its fraction.</param>
    /// <param name="StageId">0 where stages have no order, and so is the next one after the last.</param>
    public record Stage(IClearRewards Rewards, float LevelBefore, int StageId, int NextStageId) : BattleResult;

    /// <summary>A floor of the tower was won.</summary>
    /// <param name="Stars">What the server says of its three conditions, for this win.</param>
    public sealed record Floor(IClearRewards Rewards, float LevelBefore, int StageId, int NextStageId, bool[] Stars, TowerScore Score)
        : Stage(Rewards, LevelBefore, StageId, NextStageId);

    /// <param name="Answer">Its points count when it is cleared.</param>
    public sealed record AdventRaid(AdventRaidBoss Boss, QvApiModels.Advent.AdventRaidResultResponse Answer) : BattleResult;

    /// <param name="BonusBefore">What boosts had added to the guild's blows, in hundredths of a per cent.</param>
    /// <param name="Bonus">What it has come to.</param>
    public sealed record GuildRaid(FieldRaidBoss Boss, int BonusBefore, int Bonus) : BattleResult;

    public sealed record GuildWar(BattleResultResponse Answer) : BattleResult;

    public sealed record GuildDuel(bool IsWon) : BattleResult;

    public sealed record League(bool IsWon, ChallengeResultResponse Answer) : BattleResult;

    public sealed record TopHonor(TopHonorType Type, bool IsWon, int Point) : BattleResult;
}
