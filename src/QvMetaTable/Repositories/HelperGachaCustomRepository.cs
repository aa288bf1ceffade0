using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The helpers that players can draw for.</summary>
public sealed class HelperGachaCustomRepository : QvDictRepository<HelperGachaCustomData, int>
{
    public override string TableFileName => "helper_gacha_custom_data";

    protected override int KeySelector(HelperGachaCustomData row) => row.Id;
}
