/*
 * Keys the guild mark rows by Id and can copy them all into a new list for each caller.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The marks of guilds.</summary>
public sealed class GuildMarkRepository : QvDictRepository<GuildMarkData, int>
{
    public override string TableFileName => "guild_mark_data";

    protected override int KeySelector(GuildMarkData row) => row.Id;

    public List<GuildMarkData> GetList() => [.. GetValues()];
}
