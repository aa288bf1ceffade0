using Game.MetaTable;
using Game.Platform;
using Game.Requests;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Toasts;

namespace Game.Data;

/// <summary>What the player's data of every feature builds on. It is asked for each time, because a restart makes all of it anew.</summary>
public abstract class FeatureData
{
    protected static DataManager Managers => GameService.Instance.DataManager;

    protected static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected static NetworkHandler Network => GameService.Instance.NetworkHandler;

    protected static PlatformService Device => GameService.Instance.PlatformService;

    protected static PopupManager Popups => GameService.Instance.PopupManager;

    protected static ToastManager Toasts => GameService.Instance.ToastManager;
}
