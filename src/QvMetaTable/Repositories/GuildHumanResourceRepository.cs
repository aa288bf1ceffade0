using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>Who may appoint, dismiss and expel whom.</summary>
public sealed class GuildHumanResourceRepository : QvDictRepository<GuildHumanResourceData, int>
{
    public override string TableFileName => "guild_human_resource_data";

    protected override int KeySelector(GuildHumanResourceData row) => row.Id;

    /// <summary>What members in this position may do.</summary>
    public GuildHumanResourceData? GetData(GuildMemberType type) => GetValues().FirstOrDefault(row => row.GuildPosition == type);
}
