using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A hero with its skills. Where skills rise in level, their lists begin with level 1 and have null for a level without a skill.</summary>
public sealed class UnitCustomData
{
    private readonly SkillLookups _skills;

    internal UnitCustomData(UnitData data, MetaTableService service, SkillLookups skills, UnitSpineViewRepository figures)
    {
        _skills = skills;
        Data = data;
        int figureId = service.UnitCostumeRepository.GetOrThrow(data.NormalCostumeId).SDSpineId;
        ResName = figures.Get(figureId) is { } figure ? $"u{figure.ResourceNum}_{figure.UnitName}" : "";
        FieldNormalAttack = ActiveSkill(data.ActiveNormal);
        AwakenSkill = PassiveSkill(data.PassiveAwaken);
        GetActiveSkill = ActiveSkills(data.ActiveSkill, service);
        GetActiveDefSkill = ActiveSkills(data.ActiveDef, service);
        GetOnePassiveSkill = PassiveSkills(data.Passive1, service);
        GetTwoPassiveSkill = PassiveSkills(data.Passive2, service);
    }

    public UnitData Data { get; }

    /// <summary>The name of the files that draw the hero in its normal look, empty when it has no figure.</summary>
    public string ResName { get; }

    public ActiveSkillCustomData? FieldNormalAttack { get; }

    public PassiveSkillCustomData? AwakenSkill { get; }

    /// <summary>What the hero does when the player plays its card.</summary>
    public IReadOnlyList<ActiveSkillCustomData?> GetActiveSkill { get; }

    /// <summary>What the hero does as an enemy on the field.</summary>
    public IReadOnlyList<ActiveSkillCustomData?> GetActiveDefSkill { get; }

    public IReadOnlyList<PassiveSkillCustomData?> GetOnePassiveSkill { get; }

    public IReadOnlyList<PassiveSkillCustomData?> GetTwoPassiveSkill { get; }

    public ActiveSkillCustomData? GetActiveSkillByLevel(int level) => AtLevel(GetActiveSkill, level);

    public ActiveSkillCustomData? GetMobManaSkillByLevel(int level) => AtLevel(GetActiveDefSkill, level);

    /// <summary>A passive skill at a level: the second for order 1, the first for any other order.</summary>
    public PassiveSkillCustomData? GetPassiveSkillByLevel(int order, int level) =>
        AtLevel(order == 1 ? GetTwoPassiveSkill : GetOnePassiveSkill, level);

    /// <summary>Name and description of a skill: 0 the active one, 1 and 2 the passive ones, 3 that of the awakened hero, which has no levels.</summary>
    public (string Name, string Desc) GetSkillInfoData(int index, int level)
    {
        if (index == 0)
            return GetActiveSkillByLevel(level) is { } active ? Describe(active.Data.StrName, active.Data.StrDesc, active.Functions) : ("", "");
        PassiveSkillCustomData? passive = index switch
        {
            1 or 2 => GetPassiveSkillByLevel(index - 1, level),
            3 => AwakenSkill,
            _ => null,
        };
        return passive != null ? Describe(passive.Data.StrName, passive.Data.StrDesc, passive.Functions) : ("", "");
    }

    private static T? AtLevel<T>(IReadOnlyList<T?> skills, int level) where T : class =>
        level >= 1 && level <= skills.Count ? skills[level - 1] : null;

    private (string Name, string Desc) Describe(string? strName, string? strDesc, SkillFunctionCustomData[] functions) =>
        (string.IsNullOrEmpty(strName) ? "" : _skills.Texts.GetString(strName), FunctionDescFormat.GetPassiveString(strDesc, functions, _skills.Texts));

    private ActiveSkillCustomData? ActiveSkill(int id) => id != 0 ? _skills.ActiveSkillCustomRepository.Get(id) : null;

    private PassiveSkillCustomData? PassiveSkill(int id) => id != 0 ? _skills.PassiveSkillCustomRepository.Get(id) : null;

    private ActiveSkillCustomData?[] ActiveSkills(int id, MetaTableService service) =>
        id != 0 ? Array.ConvertAll(service.UnitGetSkillRepository.GetOrThrow(id).GetActiveSkillIds(), ActiveSkill) : [];

    private PassiveSkillCustomData?[] PassiveSkills(int id, MetaTableService service) =>
        id != 0 ? Array.ConvertAll(service.UnitGetSkillRepository.GetOrThrow(id).GetPassiveSkillIds(), PassiveSkill) : [];
}
