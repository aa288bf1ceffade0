using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>One thing that a status effect does.</summary>
public sealed class StatusEffectFunctionCustomData
{
    private readonly SkillLookups _skills;

    public StatusEffectFunctionCustomData(StatusEffectFunctionData data, SkillLookups skills)
        : this(data, string.IsNullOrEmpty(data.FxId) ? null : skills.FunctionFxCustomRepository.Get(data.FxId), skills)
    {
    }

    internal StatusEffectFunctionCustomData(StatusEffectFunctionData data, FunctionFxCustomData? fxData, SkillLookups skills)
    {
        _skills = skills;
        Data = data;
        FxData = fxData;
    }

    public StatusEffectFunctionData Data { get; }

    public FunctionFxCustomData? FxData { get; }

    /// <summary>The path of the effect for this costume, or null when the function shows none.</summary>
    public string? GetFxPath(int costumeId) => FxData?.Get(costumeId);

    /// <summary>The path of one of the three further effects, by number from 0, or null when there is none.</summary>
    public string? GetOpFxPath(int idx) => FunctionFxCustomData.GetOpFxPath(idx, Data.OptionFx1, Data.OptionFx2, Data.OptionFx3);

    /// <summary>The same function as a skill runs it, with values of its own.</summary>
    public SkillFunctionCustomData ToSkill(float[] values)
    {
        var row = new SkillFunctionData();
        row.SetId(Data.Id);
        row.SetFunctionType(Data.FunctionType);
        row.SetFxId(Data.FxId);
        row.SetOpFx(0, Data.OptionFx1);
        row.SetOpFx(1, Data.OptionFx2);
        row.SetOpFx(2, Data.OptionFx3);
        var skill = new SkillFunctionCustomData(row, _skills);
        for (int i = 0; i < values.Length; i++)
            skill.SetValue(i, values[i]);
        return skill;
    }
}
