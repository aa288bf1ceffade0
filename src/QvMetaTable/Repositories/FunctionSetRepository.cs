/*
 * Ties the rows of function_set_data to the base repository, with the string Id as key.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The function sets.</summary>
public sealed class FunctionSetRepository : QvDictRepository<FunctionSetData, string>
{
    public override string TableFileName => "function_set_data";

    protected override string KeySelector(FunctionSetData row) => row.Id;
}
