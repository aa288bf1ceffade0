/*
 * Checks the rewards of a league: the season reward must exist whatever the league, the win and
 * champion rewards for Master, and the promotion reward for the other leagues.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a league. One is promoted out of every league but the highest, where one becomes champion instead.</content>
public sealed partial class LeagueWarData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        RequireReward(nameof(SeasonRewardId), SeasonRewardId, service, findings);
        if (LeagueType == LeagueType.Master)
        {
            RequireReward(nameof(WinRewardId), WinRewardId, service, findings);
            RequireReward(nameof(ChampionRewardId), ChampionRewardId, service, findings);
        }
        else
        {
            RequireReward(nameof(PromotionRewardId), PromotionRewardId, service, findings);
        }

        findings.AddRefErrors(this);
        return findings.Result;
    }

    /// <summary>
    /// Callers pass the column with nameof, so a finding carries text such as PromotionRewardId 12
    /// and shows which reward column to correct.
    /// </summary>
    private static void RequireReward(string column, int rewardId, MetaTableService service, Findings findings) =>
        findings.RequireRow(service.RewardRepository.Get(rewardId), $"{column} {rewardId}");
}
