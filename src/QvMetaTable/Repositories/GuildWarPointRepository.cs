/*
 * Ties the rows of guild_war_point_data to the base repository with their Id as key, and adds no
 * queries.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The points of guild war battles.</summary>
public sealed class GuildWarPointRepository : QvDictRepository<GuildWarPointData, int>
{
    public override string TableFileName => "guild_war_point_data";

    protected override int KeySelector(GuildWarPointData row) => row.Id;
}
