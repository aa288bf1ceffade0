/*
 * Holds the rows of seasonpass_addfunction_data by Id and can list them from the highest id down.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The extras of the season pass.</summary>
public sealed class SeasonPassAddFunctionRepository : QvDictRepository<SeasonPassAddFunctionData, int>
{
    public override string TableFileName => "seasonpass_addfunction_data";

    protected override int KeySelector(SeasonPassAddFunctionData row) => row.Id;

    /// <summary>
    /// Sorts anew on every call, so callers may change the list they get.
    /// </summary>
    public List<SeasonPassAddFunctionData> GetOrderByDescendingIdDatas() => [.. GetValues().OrderByDescending(function => function.Id)];
}
