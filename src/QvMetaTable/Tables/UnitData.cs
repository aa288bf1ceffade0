using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A hero that players collect.</summary>
[CsvObject]
public sealed partial class UnitData
{
    public int Id { get; init; }
    public ColorType ColorType { get; init; }
    public bool CanAwaken { get; init; }

    /// <summary>The level from which the hero has its passive skill 1.</summary>
    public int GetPassive1Lv { get; init; }
    public int GetPassive2Lv { get; init; }
    [Plain] public int ResourceId { get; init; }

    /// <summary>Chooses other icons for the unit on special days.</summary>
    [RowKey("special_day_data")] public int SpecialDayId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrNameAwaken { get; init; }
    public ClassType ClassType { get; init; }
    public SpeciesType SpeciesType { get; init; }
    public BirthGrade BirthGrade { get; init; }
    [RowKey("unit_stat_data")] public int StatId { get; init; }

    /// <summary>Rows of equipment_lv_data, one for each slot.</summary>
    [RowKey("equipment_lv_data")] public int EquipWeaponId { get; init; }
    [RowKey("equipment_lv_data")] public int EquipArmorId { get; init; }
    [RowKey("equipment_lv_data")] public int EquipAccessoryId { get; init; }

    /// <summary>Row of unit_get_skill_data: the skill of the hero's card. 0 for none.</summary>
    [RowKey("unit_get_skill_data")] public int ActiveSkill { get; init; }

    /// <summary>Row of active_skill_data: the attack. 0 for none.</summary>
    public int ActiveNormal { get; init; }

    /// <summary>Row of unit_get_skill_data: the skill that the hero uses by itself. 0 for none.</summary>
    public int ActiveDef { get; init; }

    /// <summary>Rows of unit_get_skill_data. 0 for none.</summary>
    public int Passive1 { get; init; }
    public int Passive2 { get; init; }

    /// <summary>Row of passive_skill_data. 0 for none.</summary>
    public int PassiveAwaken { get; init; }
    [RowKey("unit_costume_data")] public int NormalCostumeId { get; init; }
    [RowKey("unit_costume_data")] public int AwakenCostumeId { get; init; }

    /// <summary>Items that make the hero. 0 for none.</summary>
    [RowKey("item_data")] public int SoulStoneId { get; init; }
    [RowKey("item_data")] public int LegendPieceId { get; init; }
    [RowKey("unit_script_group_data")] public string? UnitDialogScriptId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    public bool IsAdminTool { get; init; }
}
