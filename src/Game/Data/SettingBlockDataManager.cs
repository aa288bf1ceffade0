using Game.Services;
using Game.Settings;

namespace Game.Data;

/// <summary>How blocks look for this player. It is kept on this device.</summary>
public sealed partial class SettingBlockDataManager : FeatureData
{
    public SettingBlockData SettingBlockData { get; private set; } = new();

    private static string Key => $"BlockDarknessSetting_{Managers.User.UserId}";

    /// <summary>Once at the start, and again when the player is known.</summary>
    public void Initialize() => SettingBlockData = GetSavedData();

    public static SettingBlockData GetSavedData() => StoredRecords.Read<SettingBlockData>(Key) ?? new SettingBlockData();

    public void SaveDatas(SettingBlockData data)
    {
        SettingBlockData = data;
        StoredRecords.Write(Key, data);
        Device.SavePrefs();
    }
}
