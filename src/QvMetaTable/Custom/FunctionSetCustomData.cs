using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The functions that a skill, a boost or a status effect runs in order.</summary>
public sealed class FunctionSetCustomData(FunctionSetData data, SkillLookups skills)
{
    public FunctionSetData Data { get; } = data;

    /// <summary>The functions of a skill. New objects at every read.</summary>
    public SkillFunctionCustomData[] SkillFunctions => GetSkillFunctions([]);

    /// <summary>The functions of a status effect. New objects at every read.</summary>
    public StatusEffectFunctionCustomData[] StatusEffectFunctions => [.. FunctionIds.Select(skills.StatusEffectFunctionCustomRepository.Get)];

    private IEnumerable<string> FunctionIds =>
        new[]
        {
            Data.Function1, Data.Function2, Data.Function3, Data.Function4, Data.Function5, Data.Function6, Data.Function7, Data.Function8,
        }.OfType<string>().Where(id => id != "");

    /// <summary>The functions of a skill to which other sets have led. Coming back to one of them would go on for ever.</summary>
    internal SkillFunctionCustomData[] GetSkillFunctions(string[] sets)
    {
        if (sets.Contains(Data.Id))
            throw new InvalidDataException($"function_set_data: {Data.Id} links back to itself.");
        string[] path = [.. sets, Data.Id];
        return [.. FunctionIds.Select(id => new SkillFunctionCustomData(skills.SkillFunctionRepository.GetOrThrow(id), skills, path))];
    }
}
