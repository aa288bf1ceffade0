using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The conditions that stages put on battles.</summary>
public sealed class StageEffectRepository : QvDictRepository<StageEffectData, int>
{
    public override string TableFileName => "stage_effect_data";

    protected override int KeySelector(StageEffectData row) => row.Id;
}
