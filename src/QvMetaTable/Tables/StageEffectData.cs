using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A condition that a stage puts on a battle. A passive skill does the work.</summary>
[CsvObject]
public sealed class StageEffectData
{
    public int Id { get; init; }
    public StageEffectType StageEffectType { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillId { get; init; }
    [PictureName] public string? EffectTextures { get; init; }
}
