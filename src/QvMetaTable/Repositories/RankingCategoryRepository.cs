/*
 * Reads ranking_category_data and keys the boards by Id, with no order or grouping of its own on
 * top.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boards of the ranking page.</summary>
public sealed class RankingCategoryRepository : QvDictRepository<RankingCategoryData, int>
{
    public override string TableFileName => "ranking_category_data";

    protected override int KeySelector(RankingCategoryData row) => row.Id;
}
