/*
 * Ties the rows of function_fx_data to the base repository under their Id, a string rather than a
 * number.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The effects of the skill functions.</summary>
public sealed class FunctionFxRepository : QvDictRepository<FunctionFxData, string>
{
    public override string TableFileName => "function_fx_data";

    protected override string KeySelector(FunctionFxData row) => row.Id;
}
