using System.Globalization;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>One thing that a skill does, with everything that its row names.</summary>
public sealed class SkillFunctionCustomData : IGetFuncDesc
{
    private readonly SkillLookups _skills;
    private readonly float[] _values;

    public SkillFunctionCustomData(SkillFunctionData data, SkillLookups skills) : this(data, skills, [])
    {
    }

    /// <summary>A function to which these function sets have led.</summary>
    internal SkillFunctionCustomData(SkillFunctionData data, SkillLookups skills, string[] sets)
    {
        _skills = skills;
        Data = data;
        _values = [data.Value1, data.Value2, data.Value3, data.Value4, data.Value5];
        FxData = string.IsNullOrEmpty(data.FxId) ? null : skills.FunctionFxCustomRepository.Get(data.FxId);
        StatusEffectSets =
        [
            .. data.GetStatusEffects().TakeWhile(effect => effect.Id != 0)
                .Select(effect => new StatusEffectSet(effect.Id, effect.Values, effect.Turn, skills)),
        ];
        if (!string.IsNullOrEmpty(data.LinkFunctionSet))
            Links = skills.FunctionSetCustomRepository.Get(data.LinkFunctionSet).GetSkillFunctions(sets);
    }

    public SkillFunctionData Data { get; }

    public FunctionFxCustomData? FxData { get; }

    /// <summary>What the function puts on its target.</summary>
    public StatusEffectSet[] StatusEffectSets { get; }

    /// <summary>The functions that run together with this one, if any.</summary>
    public SkillFunctionCustomData[]? Links { get; }

    /// <summary>The values of the row until <see cref="SetValue"/> changes them. Descriptions always show those of the row.</summary>
    public IReadOnlyList<float> Values => _values;

    public string? DescString => Data.DescStringId;

    public void SetValue(int idx, float val) => _values[idx] = val;

    /// <summary>The path of the effect for this costume, or null when the function shows none.</summary>
    public string? GetFxPath(int costumeId) => FxData?.Get(costumeId);

    /// <summary>The path of one of the three further effects, by number from 0, or null when there is none.</summary>
    public string? GetOpFxPath(int idx) => FunctionFxCustomData.GetOpFxPath(idx, Data.OptionFx1, Data.OptionFx2, Data.OptionFx3);

    /// <summary>The same function as a status effect runs it.</summary>
    public StatusEffectFunctionCustomData ToStatusEffect()
    {
        var row = new StatusEffectFunctionData();
        row.SetId(Data.Id);
        row.SetFunctionType(Data.FunctionType);
        row.SetFxId(Data.FxId);
        row.SetOpFx(0, Data.OptionFx1);
        row.SetOpFx(1, Data.OptionFx2);
        row.SetOpFx(2, Data.OptionFx3);
        return new StatusEffectFunctionCustomData(row, fxData: null, _skills);
    }

    /// <summary>What the function does and, each on its own line, what it puts on its target.</summary>
    public string GetDesc() => FunctionDescFormat.JoinLines(
        [FunctionDescFormat.ConvertStr(this, _skills.Texts), .. StatusEffectSets.Select(set => set.GetDesc())]);

    public string Convert(string token) => token switch
    {
        "{TV}" => Math.Abs(Data.FunctionTimingValue).ToString(CultureInfo.InvariantCulture),
        ['{', 'V', >= '1' and <= '5' and var number, '}'] => FunctionDescFormat.Amount(RowValue(number)),
        ['{', 'V', 'P', >= '1' and <= '5' and var number, '}'] => FunctionDescFormat.Percent(RowValue(number)),
        ['{', 'L', >= '1' and <= '5' and var number, '}'] when Links != null && number - '1' < Links.Length => Links[number - '1'].GetDesc(),
        _ => throw new FormatException($"UnExpected Desc Format : {token}"),
    };

    /// <summary>A copy with a row of its own and the values of that row.</summary>
    public SkillFunctionCustomData Clone() => new(Data.Clone(), _skills);

    private float RowValue(char number) => number switch
    {
        '1' => Data.Value1,
        '2' => Data.Value2,
        '3' => Data.Value3,
        '4' => Data.Value4,
        _ => Data.Value5,
    };
}
