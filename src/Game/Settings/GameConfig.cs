using System.Globalization;
using Game.Shell;
using QvEngine;
using QvEngine.Storage;

namespace Game.Settings;

/// <summary>How the player fights, for each kind of battle by itself.</summary>
public sealed class GameConfig : Component
{
    /// <summary>Says from when on battles can play by themselves.</summary>
    public const string LockedMessage = "Message_Auto_Lock";

    private const int FirstChapterWithAutoPlay = 2;

    /// <summary>Whoever has not seen a battle or two plays by hand.</summary>
    public static bool CanAutoPlay =>
        GameService.Instance.TestMode || GameService.Instance.DataManager.Campaign.CurrentChapter >= FirstChapterWithAutoPlay;

    public static AutoPlayMode AutoPlay
    {
        get => (AutoPlayMode)Preferences.GetInt(Key("AutoPlay"));
        set
        {
            if (!CanAutoPlay)
            {
                GameService.Instance.ToastManager.ShowSystemMsgStringId(LockedMessage);
                return;
            }

            Preferences.SetInt(Key("AutoPlay"), (int)value);
            Preferences.Save();
        }
    }

    public static float GameSpeed
    {
        get => Preferences.GetFloat(Key("GameSpeed"), 1);
        set
        {
            Preferences.SetFloat(Key("GameSpeed"), value);
            Preferences.Save();
        }
    }

    private static string Key(string setting)
    {
        var data = GameService.Instance.DataManager;
        return string.Create(CultureInfo.InvariantCulture, $"{setting}_{data.User.UserId}_{data.GameMode.GameMode}");
    }
}
