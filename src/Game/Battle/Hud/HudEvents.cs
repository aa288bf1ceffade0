namespace Game.Battle.Hud;

/// <summary>What the battle's screen calls out when the player taps it. The ids of units are the calls' first number.</summary>
public static class HudEvents
{
    /// <summary>A tap beside everything that could be chosen.</summary>
    public const string CloseCover = "CloseCover";

    /// <summary>The player does not want to use the boost after all.</summary>
    public const string CloseSelectBoost = "CloseSelectBoost";

    /// <summary>A boost of the helper was tapped. The first number is its slot.</summary>
    public const string SelectBoost = "SelectBoost";

    /// <summary>The player wants to know more about the helper's gauge.</summary>
    public const string ShowBoostTooltip = "ShowBoostTooltip";

    /// <summary>A hero's card was tapped.</summary>
    public const string UseSkill = "UseSkill";

    /// <summary>The player has chosen whom a skill or a boost is for.</summary>
    public const string SelectUseTarget = "SelectUseTarget";

    /// <summary>The player shall choose whom a boost is for.</summary>
    public const string ShowFunctionTarget = "ShowFunctionTarget";

    /// <summary>The player wants more or less automatic play. The first number says how much.</summary>
    public const string ToggleAutoPlay = "ToggleAutoPlay";

    /// <summary>An enemy was tapped.</summary>
    public const string SelectTarget = "SelectTarget";

    /// <summary>A finger rests on a unit: the player wants to know more about it.</summary>
    public const string ShowUnitInfo = "ShowUnitInfo";
}
