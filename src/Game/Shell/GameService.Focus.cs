using Game.Services;
using Game.Services.Assets;
using QvEngine.Drawing;

namespace Game.Shell;

/// <content>The player looks at another window, and comes back.</content>
public sealed partial class GameService
{
    /// <summary>Who is away may never come back: what is theirs is saved, and the memory is for others.</summary>
    protected override void OnFocusChanged(bool hasFocus)
    {
        TellServerClient(hasFocus);
        if (hasFocus)
        {
            // They may have set the computer to another time zone, as on a journey. Dates are asked for too often to look each time.
            TimeZoneInfo.ClearCachedData();

            // It may be in the middle of a battle, which no report of a visit is worth.
            if (DataManager.User is { } user) NetworkHandler.InBackground(() => user.CheckLoginEvent(null));
            if (DataManager.Event == null) return;
            DataManager.Event.OnReqEventAccessTimeTouch(true);
            return;
        }

        if (DataManager.Event != null)
        {
            // Else the server, which counts anew when they are back, would forget the time since the last sign of life.
            DataManager.Event.OnReqEventAccessTimeTouch(false);
            DataManager.Event.SetFocusCheck(false);
        }

        ResourceManager.Bundles?.UnloadAssetBundle();
        TextureMemory.ReleaseUnused();
        GC.Collect();
        QvLocalPreference.Save();
    }
}
