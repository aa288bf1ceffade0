/*
 * Holds limits mostly in pairs, an Alert_ and a Ban_ value for the same figure, and does no
 * comparing itself. The members from AutoBan on are fields, not properties, and System.Text.Json
 * skips fields unless told to include them.
 */
namespace QvApiModels.Logs.Abuse;

/// <summary>The figures above which a battle raises an alert or leads to a ban.</summary>
public sealed class AdminAbuseValue
{
    public long UserId { get; set; }
    public string? RangeKey { get; set; }

    /// <summary>
    /// A new object starts with this on, while its numeric limits start at 0 and its lists at null.
    /// </summary>
    public bool AutoBan = true;
    public long Alert_TurnTotalDamage;
    public long Alert_TurnHeroAverageSkillDamage;
    public long Ban_TurnTotalDamage;
    public long Ban_TurnHeroAverageSkillDamage;
    public int Alert_FirstTurnActiveSkillUse;
    public int Alert_TurnActiveSkillUse;
    public int Ban_FirstTurnActiveSkillUse;
    public int Ban_TurnActiveSkillUse;
    public int Alert_HeroLevel;
    public long Alert_HeroTotalDamage;
    public long Alert_HeroSkillDamage;
    /// <summary>
    /// The ban side also limits skill and equipment levels, for which there is no alert value.
    /// </summary>
    public int Ban_HeroLevel;
    public int Ban_HeroSkillLevel;
    public int Ban_HeroEquipLevel;
    public long Ban_HeroTotalDamage;
    public long Ban_HeroSkillDamage;
    public long Alert_Const_Hero_TakeDamage;
    public long Ban_Const_Hero_TakeDamage;
    public long Alert_Const_Enemy_TakeDamage;
    public long Ban_Const_Enemy_TakeDamage;
    /// <summary>
    /// One limit for colours as a whole, not one for each member of AbuseBlockColor.
    /// </summary>
    public int Alert_Const_RemoveBlockCountColor;
    public int Ban_Const_RemoveBlockCountColor;
    public int Alert_Const_RemoveBlockCount;
    public int Ban_Const_RemoveBlockCount;
    public int Alert_Const_MaxComboCount;
    public int Ban_Const_MaxComboCount;
    public int Alert_AbuseDodge;
    public int Ban_AbuseDodge;
    public long Alert_TotalNoTakeDamage;
    public long Ban_TotalNoTakeDamage;
    public List<int>? HeroMetaIds;
    public List<int>? HelperMetaIds;
}
