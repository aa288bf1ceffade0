using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The settings of the game.</summary>
public sealed class ConstantRepository : QvDictRepository<ConstantData, string>
{
    public override string TableFileName => "constant_data";

    protected override string KeySelector(ConstantData row) => row.Id;
}
