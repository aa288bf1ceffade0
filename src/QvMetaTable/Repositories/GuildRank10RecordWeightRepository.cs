/*
 * Ties the rows of guild_rank_10_record_weight_data to the base repository by Id. The weights are
 * handed out as they stand, with no calculation here.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How much the records of guilds count.</summary>
public sealed class GuildRank10RecordWeightRepository : QvDictRepository<GuildRank10RecordWeightData, int>
{
    public override string TableFileName => "guild_rank_10_record_weight_data";

    protected override int KeySelector(GuildRank10RecordWeightData row) => row.Id;
}
