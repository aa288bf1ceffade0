/*
 * Checks that the boss and its successor have phases in GuildRaidBossData, then adds the reference
 * errors for the row to the same Findings.
 */
using QvMetaTable.Interface;
using QvMetaTable.Repositories;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a guild raid boss. It and the boss that follows it need phases.</content>
public sealed partial class GuildRaidBossListData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        RequirePhases(Id, service, findings);
        // 0 marks the end of the chain, so the last boss has no successor to check.
        if (NextRaidBossId != 0)
            RequirePhases(NextRaidBossId, service, findings);
        findings.AddRefErrors(this);
        return findings.Result;
    }

    private static void RequirePhases(int id, MetaTableService service, Findings findings) =>
        findings.Require(IsRaidBossExist(id, service.GuildRaidBossRepository), $"GuildRaidBossData이 존재하지 않습니다. {id}");

    /// <summary>
    /// The id is that of a boss, not of a single phase row.
    /// </summary>
    private static bool IsRaidBossExist(int id, GuildRaidBossRepository repository) => repository.GetData(id) != null;
}
