/*
 * Checks a boss phase by following RaidBossId to its boss, then the boss's RewardGroupId and each
 * level to a reward.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a phase. Every raid level needs a reward.</content>
public sealed partial class GuildRaidBossData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        GuildRaidBossListData? boss = service.GuildRaidBossListRepository.Get(RaidBossId);
        // The loop reads the boss's reward group, so nothing further can be checked without the
        // boss.
        if (!findings.Require(boss != null, $"GuildRaidBossListData이 존재하지 않습니다. RaidBossId {RaidBossId}"))
            return findings.Result;

        // An EndLevel of 3 checks levels 1, 2 and 3; 0 checks none.
        for (int level = 1; level <= EndLevel; level++)
        {
            int rewardId = service.GuildRaidRewardGroupRepository.GetRewardId(boss!.RewardGroupId, level);
            // A reward id of 0 is reported once, without a second lookup.
            if (findings.Require(rewardId != 0, $"RewardGroupID : {boss.RewardGroupId}, Level : {level} 의 rewardId 값이 0입니다."))
                findings.RequireRow(service.RewardRepository.Get(rewardId), $"rewardId {rewardId}");
        }

        return findings.Result;
    }
}
