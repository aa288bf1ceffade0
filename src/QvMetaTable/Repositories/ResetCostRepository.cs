using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What resets cost.</summary>
public sealed class ResetCostRepository : QvDictRepository<ResetCostData, int>
{
    private Dictionary<(BirthGrade Grade, int Level), ResetCostData> _levels = [];
    private Dictionary<(BirthGrade Grade, ClassType ClassType, int Level), ResetCostData> _skills = [];
    private Dictionary<(BirthGrade Grade, CostEnum CostEnum, int Level), ResetCostData> _equipment = [];
    private long _levelCostId;
    private long _skillCostId;

    public override string TableFileName => "reset_cost_data";

    protected override int KeySelector(ResetCostData row) => row.Key;

    /// <summary>The class whose skills or equipment a reset concerns.</summary>
    public static ClassType ToClassType(CostEnum costEnum) => costEnum switch
    {
        CostEnum.SkillResetAttacker or CostEnum.EquipmentResetAttackerWeapon or CostEnum.EquipmentResetAttackerArmor
            or CostEnum.EquipmentResetAttackerAccessory => ClassType.Attacker,
        CostEnum.SkillResetDefender or CostEnum.EquipmentResetDefenderWeapon or CostEnum.EquipmentResetDefenderArmor
            or CostEnum.EquipmentResetDefenderAccessory => ClassType.Defender,
        CostEnum.SkillResetSupporter or CostEnum.EquipmentResetSupporterWeapon or CostEnum.EquipmentResetSupporterArmor
            or CostEnum.EquipmentResetSupporterAccessory => ClassType.Supporter,
        CostEnum.SkillResetPuzzler or CostEnum.EquipmentResetPuzzlerWeapon or CostEnum.EquipmentResetPuzzlerArmor
            or CostEnum.EquipmentResetPuzzlerAccessory => ClassType.Puzzler,
        _ => throw new NotSupportedException($"CostEnum {costEnum} not support"),
    };

    /// <summary>The price of resetting a hero's level. An unknown level is an error, as in the two lookups below.</summary>
    public ResetCostData GetResetLevelData(BirthGrade birthGrade, int level) => _levels[(birthGrade, level)];

    public ResetCostData GetResetSkillData(BirthGrade birthGrade, ClassType classType, int level) => _skills[(birthGrade, classType, level)];

    /// <summary>The level that stands for a hero who has raised no skill yet: as many as heroes of the grade usually have.</summary>
    public int GetFirstSkillLevel(BirthGrade birthGrade, ClassType classType) =>
        _skills.Keys.Where(key => key.Grade == birthGrade && key.ClassType == classType).Min(static key => key.Level);

    /// <summary>The price of resetting a piece of equipment. Heroes born with one or two stars pay as those with five.</summary>
    public ResetCostData GetResetEquipmentData(BirthGrade birthGrade, CostEnum costEnum, int level)
    {
        BirthGrade grade = birthGrade is BirthGrade.Star1 or BirthGrade.Star2 ? BirthGrade.Star5 : birthGrade;
        return _equipment[(grade, costEnum, level)];
    }

    /// <summary>The currency that level resets cost.</summary>
    public long GetLevelCostID() => _levelCostId;

    /// <summary>The currency that skill resets cost.</summary>
    public long GetSkillCostID() => _skillCostId;

    protected override void Postprocess(IReadOnlyList<ResetCostData> loaded)
    {
        base.Postprocess(loaded);
        _levels = [];
        _skills = [];
        _equipment = [];
        foreach (ResetCostData row in loaded)
        {
            if (row.CostEnum == CostEnum.LevelReset)
                _levels[(row.Grade, row.Level)] = row;
            else if (row.CostEnum is >= CostEnum.SkillResetAttacker and <= CostEnum.SkillResetPuzzler)
                _skills[(row.Grade, ToClassType(row.CostEnum), row.Level)] = row;
            else if (row.CostEnum != CostEnum.Undefined)
                _equipment[(row.Grade, row.CostEnum, row.Level)] = row;
        }

        _levelCostId = MaxCostId(loaded, CostEnum.LevelReset);
        _skillCostId = MaxCostId(loaded, CostEnum.SkillResetAttacker);
    }

    private static long MaxCostId(IReadOnlyList<ResetCostData> rows, CostEnum costEnum) =>
        rows.Where(row => row.CostEnum == costEnum).Select(row => row.CostId).Append(0).Max();
}
