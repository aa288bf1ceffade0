using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the positions in a guild may do.</summary>
public sealed class GuildMemberFunctionRepository : QvDictRepository<GuildMemberFunctionData, int>
{
    public override string TableFileName => "guild_member_function_data";

    protected override int KeySelector(GuildMemberFunctionData row) => row.Id;

    /// <summary>What members in this position may do.</summary>
    public GuildMemberFunctionData? GetData(GuildMemberType type) => GetValues().FirstOrDefault(row => row.GuildPosition == type);
}
