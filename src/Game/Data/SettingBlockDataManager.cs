namespace Game.Data;

/// <summary>How blocks look and move for this player.</summary>
public sealed partial class SettingBlockDataManager
{
}
