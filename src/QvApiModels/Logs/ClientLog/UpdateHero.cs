namespace QvApiModels.Logs.ClientLog;

/// <summary>What one unit, hero or enemy, did and suffered in a turn or a wave.</summary>
public sealed class UpdateHero : LogCsv
{
    /// <summary>Begins the names of its columns.</summary>
    public string Prefix = "Turn_Hero";

    public int MetaId { get; set; }
    public int Level { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }

    /// <summary>Summed over the starts of all turns reported; so is the mana.</summary>
    public long StartHp { get; set; }

    public long EndHp { get; set; }
    public long StartMp { get; set; }
    public int EndMp { get; set; }
    public long TotalDamage { get; set; }
    public long SkillDamage { get; set; }
    public long Healing { get; set; }
    public int SkillHitCnt { get; set; }
    public long TakeDamage { get; set; }

    /// <summary>Since the battle began, as is the total of dodges.</summary>
    public long TotalTakeDamage { get; set; }

    public long TakeDeltaHp { get; set; }
    public long TakeDeltaShield { get; set; }
    public long HpRecovery { get; set; }
    public long ManaRecovery { get; set; }
    public int ActiveSkillUse { get; set; }
    public int DeadCount { get; set; }
    public int DodgeCount { get; set; }
    public int TotalDodgeCount { get; set; }

    /// <summary>Dodges that the rules make impossible.</summary>
    public int AbuseDodgeCount { get; set; }

    public string ToKey(int index) => CsvText.Prefixed(
        $"{Prefix}_{index + 1}_",
        "MetaId,Level,StartHp, EndHp,StartMp,EndMp,TotalDamage,SkillDamage,Healing,SkillHitCnt,TakeDamage,TotalTakeDamage,TakeDeltaHp,"
        + "TakeDeltaShield,HpRecovery,ManaRecovery,ActiveSkillUse,DeadCount,DodgeCount,TotalDodgeCount,AbuseDodgeCount");

    public string ToValue() => CsvText.Join(
        ",",
        MetaId, Level, StartHp, EndHp, StartMp, EndMp, TotalDamage, SkillDamage, Healing, SkillHitCnt, TakeDamage, TotalTakeDamage, TakeDeltaHp,
        TakeDeltaShield, HpRecovery, ManaRecovery, ActiveSkillUse, DeadCount, DodgeCount, TotalDodgeCount, AbuseDodgeCount);

    public string ToNull() => new(',', 20);

    public override string ToString() =>
        $"MetaId:{MetaId}, Level:{Level}, EndHp:{EndHp}, EndMp:{EndMp}, SkillLevels:{CsvText.List("/", SkillLevels)}, "
        + $"EquipLevels:{CsvText.List("/", EquipLevels)}, TotalDamage:{TotalDamage}, SkillDamage:{SkillDamage}";
}
